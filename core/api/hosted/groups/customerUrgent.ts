import type { CustomerUrgentApi } from '@/core/api/contract';
import type { HostedFrame } from '../frame';
import { run } from '../run';

export const hostedCustomerUrgent = ({ db, rpc, uid }: HostedFrame): CustomerUrgentApi => ({
  createUrgentRequest: (serviceId, addressId, notes) =>
    rpc('create_urgent_request', {
      p_service_id: serviceId,
      p_address_id: addressId,
      p_notes: notes?.trim() || null,
    }),
  getUrgentRequest: (id) => run(db.from('urgent_requests').select().eq('id', id).maybeSingle()),
  getLatestUrgentRequest: async () =>
    run(
      db
        .from('urgent_requests')
        .select()
        .eq('customer_id', await uid())
        .order('created_at', { ascending: false })
        .limit(1)
        .maybeSingle(),
    ),
  cancelUrgentRequest: (id) => rpc('cancel_urgent_request', { p_request_id: id }),
});
