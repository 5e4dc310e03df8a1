import type { AccountRole, Booking, Profile } from '@/core/api/records';
import type { DemoStore } from './DemoStore';
import { fail } from './store/fail';
import { bookingParty, type BookingParty } from './rules/bookingParty';
import type { Actor } from './rules/setStatus';

export type CurrentUserId = () => string | null | undefined;

/** What all demo groups share. The guards answer live rows: never hand those out. */
export interface DemoFrame {
  readonly store: DemoStore;
  readonly currentUserId: CurrentUserId;
  /** The signed-in account, when it is active. */
  user: () => Profile;
  role: (role: AccountRole) => Profile;
  approvedPro: () => Profile;
  /** For `setStatus`. */
  actor: () => Actor & { id: string };
  /** The id of an administrator or a moderator. */
  reviewerId: () => string;
  adminId: () => string;
  /** A booking of which the account is the professional. */
  myProBooking: (id: string) => Booking;
  /** A booking of which the account is the client. */
  myBooking: (id: string) => Booking;
  /** A booking of which the account is either party. */
  myParty: (bookingId: string) => BookingParty;
  /** Whether a block, in either direction, keeps the professional from the account. */
  hiddenForMe: (professionalId: string) => boolean;
}

export function createDemoFrame(store: DemoStore, currentUserId: CurrentUserId): DemoFrame {
  const user = (): Profile => {
    const profile = store.profile(currentUserId()) ?? fail('AUTH_REQUIRED');
    if (profile.status !== 'active') fail('ACCOUNT_SUSPENDED');
    return profile;
  };

  const role = (wanted: AccountRole): Profile => {
    const profile = user();
    if (profile.role === wanted) return profile;
    if (wanted === 'admin') fail('ADMIN_REQUIRED');
    return fail(wanted === 'customer' ? 'CUSTOMER_ONLY' : 'PROFESSIONAL_NOT_FOUND');
  };

  const findBooking = (id: string, side: 'professional_id' | 'customer_id'): Booking => {
    const userId = user().id;
    const booking = store.booking(id);
    return booking?.[side] === userId ? booking : fail('BOOKING_NOT_FOUND');
  };

  return {
    store,
    currentUserId,
    user,
    role,
    approvedPro: () => {
      const profile = role('professional');
      if (store.professional(profile.id)?.status !== 'approved') fail('PROFESSIONAL_NOT_APPROVED');
      return profile;
    },
    actor: () => {
      const profile = user();
      return { id: profile.id, role: profile.role };
    },
    reviewerId: () => {
      const profile = user();
      if (profile.role !== 'admin' && profile.role !== 'moderator') fail('ADMIN_REQUIRED');
      return profile.id;
    },
    adminId: () => role('admin').id,
    myProBooking: (id) => findBooking(id, 'professional_id'),
    myBooking: (id) => findBooking(id, 'customer_id'),
    myParty: (bookingId) => bookingParty(store, user().id, bookingId),
    hiddenForMe: (professionalId) => store.isBlocked(currentUserId(), professionalId),
  };
}
