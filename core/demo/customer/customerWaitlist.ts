/*
 * Manages the waiting list that clients join for an offer on a given day. Joining checks the
 * offer, the day and the hours, then either renews the client's entry for the same offer and day
 * or adds a new one. Both the limit and the client's own list count entries from today on, through
 * entriesToCome; older rows stay in the store unseen.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import type { SlotWaitlistEntry } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { localDay } from '@/core/domain/zonedTime';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { demoProWorks } from '../rules/freeSlots';
import { clone, iso } from '../store/rows';

type WaitlistApi = Pick<
  CustomerActionsApi,
  'joinSlotWaitlist' | 'leaveSlotWaitlist' | 'slotWaitlistOpen' | 'mySlotWaitlist'
>;

const MAX_ENTRIES = 10;

/**
 * Brings a time to hours, minutes and seconds: "09:30" becomes "09:30:00", while "09:30:00" first
 * grows to "09:30:00:00" and is cut back to eight characters. Null and empty text give null.
 */
const withSeconds = (time: string | null): string | null =>
  time ? `${time}:00`.slice(0, 8) : null;

/** Clients who wait for a time to become free on a full day. */
export function demoCustomerWaitlist({ store, user }: DemoFrame): WaitlistApi {
  const entriesToCome = (userId: string): SlotWaitlistEntry[] => {
    const today = localDay(Date.now());
    // Days are year-month-day text, so comparing them as text follows the calendar.
    return store.slotWaitlist.filter((row) => row.customer_id === userId && row.day >= today);
  };

  return {
    joinSlotWaitlist: async (
      offerId,
      day,
      from = null,
      to = null,
      quantity = 1,
      inSalon = false,
    ) => {
      const userId = user().id;
      const offer = store.proServices.find((row) => row.id === offerId && row.is_active);
      if (!offer || offer.professional_id === userId) fail('OFFER_NOT_AVAILABLE');
      if (!/^\d{4}-\d{2}-\d{2}$/.test(day) || day < localDay(Date.now())) fail('INVALID_SLOT');
      if (from && to && from >= to) fail('INVALID_SLOT');
      if (!demoProWorks(store, offerId, day)) fail('PRO_CLOSED_DAY');

      const waiting = entriesToCome(userId);
      const known = waiting.find(
        (row) => row.professional_service_id === offerId && row.day === day,
      );
      // Renewing a known entry adds no row, so it is allowed even at the limit.
      if (!known && waiting.length >= MAX_ENTRIES) fail('WAITLIST_LIMIT');
      const wishes = {
        from_time: withSeconds(from),
        to_time: withSeconds(to),
        quantity,
        in_salon: inSalon,
        notified_at: null,
      };
      // Changes the stored row itself: id and created_at stay, the wishes are replaced and
      // notified_at returns to null.
      if (known) return clone(Object.assign(known, wishes));
      const entry: SlotWaitlistEntry = {
        id: uuid(),
        customer_id: userId,
        professional_service_id: offerId,
        day,
        created_at: iso(),
        ...wishes,
      };
      store.slotWaitlist.push(entry);
      return clone(entry);
    },

    leaveSlotWaitlist: async (id) => {
      const userId = user().id;
      // Removes the row only when both id and owner match; any other id is ignored without an
      // error.
      store.slotWaitlist = store.slotWaitlist.filter(
        (row) => row.id !== id || row.customer_id !== userId,
      );
    },

    slotWaitlistOpen: async (offerId, day) => demoProWorks(store, offerId, day),

    mySlotWaitlist: async () =>
      clone(entriesToCome(user().id)).sort((a, b) => a.day.localeCompare(b.day)),
  };
}
