/*
 * Lists and searches accounts in the demo store, suspends or restores them, and decides who is a
 * moderator. Each method calls its guard before anything else, and the id it returns goes into the
 * audit entry of a change. Role changes and staff requests need an administrator, while the other
 * methods are open to moderators too. An account can have a professional row under the same id
 * with a status of its own, so a suspension may sit on either or both.
 */
import type { AdminAccountsApi } from '@/core/api/contract';
import type { AccountRole } from '@/core/api/records';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { newestFirst } from '../store/newestFirst';
import { clone, contains, iso, pageOf } from '../store/rows';

/** Clients, moderators, and who may become one. */
export function demoAdminAccounts({
  store,
  user,
  reviewerId,
  adminId,
}: DemoFrame): AdminAccountsApi {
  const proStatus = (userId: string) => store.professional(userId)?.status ?? null;

  return {
    listCustomers: async () => {
      reviewerId();
      return clone(
        store.profiles.filter(({ role }) => role === 'customer' || role === 'moderator'),
      );
    },

    // Covers professionals too, unlike `listCustomers`, and leaves out administrators. With
    // `suspended` set, a row stays if either status is suspended: an active profile with a
    // suspended professional row is found.
    searchCustomers: async ({ search, suspended, ...page }) => {
      reviewerId();
      const found = store.profiles
        .filter(
          (row) =>
            row.role !== 'admin' &&
            contains(search, row.first_name, row.last_name, row.email, row.phone),
        )
        .map((row) => ({ ...row, pro_status: proStatus(row.id) }))
        .filter(
          (row) => !suspended || row.status === 'suspended' || row.pro_status === 'suspended',
        );
      return pageOf(found.sort(newestFirst), page);
    },

    // Lifts whichever of the two suspensions exists and reports which it was.
    liftSuspension: async (userId, reason) => {
      const actorId = reviewerId();
      if (reason.trim().length < 3) fail('REASON_REQUIRED');
      // Staff can't lift their own suspension.
      if (userId === actorId) fail('CONFLICT_OF_INTEREST');
      const profile = store.profile(userId) ?? fail('CUSTOMER_NOT_FOUND');
      const professional = store.professional(userId);
      // Both flags are read before the statuses change, since the audit entry and the answer need
      // the state from before.
      const profile_lifted = profile.status === 'suspended';
      const professional_to_draft = professional?.status === 'suspended';
      if (!profile_lifted && !professional_to_draft) fail('NOT_SUSPENDED');

      profile.status = 'active';
      // They have to apply again.
      if (professional && professional_to_draft) {
        professional.status = 'draft';
        professional.status_reason = null;
      }
      store.audit(actorId, 'account_suspension_lifted', 'profiles', userId, {
        reason,
        profile: profile_lifted,
        professional_to_draft,
      });
      return { profile_lifted, professional_to_draft };
    },

    setCustomerStatus: async (userId, status, reason) => {
      const actorId = reviewerId();
      // Moderators may change customers only, administrators also moderators. An account outside
      // this list gets the same error as one that doesn't exist.
      const changeable: AccountRole[] =
        user().role === 'admin' ? ['customer', 'moderator'] : ['customer'];
      if (status === 'suspended' && !reason?.trim()) fail('REASON_REQUIRED');
      const profile = store.profile(userId);
      if (!profile || !changeable.includes(profile.role)) fail('CUSTOMER_NOT_FOUND');
      profile.status = status;
      store.audit(actorId, `customer_${status}`, 'profiles', userId, { reason });
      return clone(profile);
    },

    setModerator: async (userId, moderator) => {
      const actorId = adminId();
      const profile = store.profile(userId);
      // The present role must be the opposite of the one asked for. A missing profile, another
      // role or a repeated call therefore fails here.
      if (profile?.role !== (moderator ? 'customer' : 'moderator')) fail('INVALID_ROLE_CHANGE');
      profile.role = moderator ? 'moderator' : 'customer';
      const action = moderator ? 'moderator_granted' : 'moderator_revoked';
      store.audit(actorId, action, 'profiles', userId);
      return clone(profile);
    },

    listStaffRequests: async () => {
      adminId();
      // Sorting works in place, so it is done on a copy to keep the store's order.
      return [...store.staffRequests].sort(newestFirst).map((row) => {
        const profile = store.profile(row.user_id);
        if (!profile) return { ...row, profile: null };
        const { first_name, last_name, email, phone } = profile;
        return { ...row, profile: { first_name, last_name, email, phone } };
      });
    },

    decideStaffRequest: async (userId, approve, reason) => {
      const actorId = adminId();
      // Only a pending request is found, so a request can't be decided twice.
      const request =
        store.staffRequests.find((row) => row.user_id === userId && row.status === 'pending') ??
        fail('NOT_FOUND');
      if (approve) {
        const profile = store.profile(userId);
        // Checked before the request changes, so a refused approval leaves it pending.
        if (profile?.role !== 'customer') fail('INVALID_ROLE_CHANGE');
        profile.role = 'moderator';
      }
      request.status = approve ? 'approved' : 'rejected';
      // A blank reason is stored as null.
      request.reason = reason?.trim() || null;
      request.decided_at = iso();
      store.audit(actorId, `staff_request_${request.status}`, 'staff_requests', userId, { reason });
      return clone(request);
    },
  };
}
