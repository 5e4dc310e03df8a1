import type { AdminAccountsApi } from '@/core/api/contract';
import { pageBounds, searchTerm } from '@/core/domain/paging';
import type { HostedFrame } from '../frame';
import { paged } from '../paged';
import { run } from '../run';

const MAX_CUSTOMERS = 500;
const MAX_STAFF_REQUESTS = 200;

export function hostedAdminAccounts({ db, rpc, rpcOr }: HostedFrame): AdminAccountsApi {
  const customers = (count?: 'exact') =>
    db
      .from('profiles')
      .select('*', { count })
      .in('role', ['customer', 'moderator'])
      .order('created_at', { ascending: false });

  return {
    listCustomers: () => run(customers().limit(MAX_CUSTOMERS)),
    searchCustomers: (request) => {
      const { page, pageSize } = pageBounds(request);
      return rpcOr(
        'staff_search_accounts',
        {
          p_search: searchTerm(request.search) || null,
          p_suspended: request.suspended === true,
          p_page: page,
          p_page_size: pageSize,
        },
        () =>
          paged(() => customers('exact'), ['first_name', 'last_name', 'email', 'phone'], request),
      );
    },
    liftSuspension: (id, reason) =>
      rpc('staff_lift_suspension', { p_user_id: id, p_reason: reason }),
    setCustomerStatus: (id, status, reason) =>
      rpc('admin_set_customer_status', { p_user_id: id, p_status: status, p_reason: reason }),
    setModerator: (id, moderator) =>
      rpc('admin_set_moderator', { p_user_id: id, p_moderator: moderator }),
    listStaffRequests: () =>
      run(
        db
          .from('staff_requests')
          .select(
            '*,profile:profiles!staff_requests_user_id_fkey(first_name,last_name,email,phone)',
          )
          .order('created_at', { ascending: false })
          .limit(MAX_STAFF_REQUESTS),
      ),
    decideStaffRequest: (id, approve, reason) =>
      rpc('admin_decide_staff_request', { p_user_id: id, p_approve: approve, p_reason: reason }),
  };
}
