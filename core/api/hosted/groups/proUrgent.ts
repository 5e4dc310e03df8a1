import type { ProUrgentApi } from '@/core/api/contract';
import type { HostedFrame } from '../frame';

export const hostedProUrgent = ({ rpc }: HostedFrame): ProUrgentApi => ({
  listUrgentRequests: () => rpc('pro_list_urgent_requests'),
  acceptUrgentRequest: (id) => rpc('pro_accept_urgent_request', { p_request_id: id }),
});
