/*
 * Moves a booking from one status to another and brings along what depends on it: timestamps,
 * promotion use, history, payment, proposed extras and the client book. `setStatus` first checks
 * the transition and, where needed, the slot, then writes to the shared rows in place. On
 * acceptance `assignMember` may pick a team member through `leastBusyMember`; the series code
 * calls it too for dates it books directly as accepted.
 */
import type { Booking, BookingStatusChange } from '@/core/api/records';
import { blocksSlot, transitionAllowed } from '@/core/domain/bookingStatus';
import { toMs } from '@/core/domain/instants';
import type { BookingStatus } from '@/core/domain/types';
import { localDay, overlaps } from '@/core/domain/zonedTime';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';
import { syncClient } from './clientBook';
import { demoMemberAvailable } from './members';
import { settle } from './payments';
import { slotFree } from './slotFree';
import { iso } from '../store/rows';

export interface Actor {
  /**
   * Null when no person acts, as when the system changes the status.
   */
  id: string | null;
  role: BookingStatusChange['actor_role'] | 'moderator';
}

/**
 * These endings give a promotion back, since the visit it was used for will not take place.
 */
const releasesPromotion: readonly BookingStatus[] = ['cancelled', 'rejected', 'expired'];

/** The one road by which a booking changes status. All checks come before the first change. */
export function setStatus(
  store: DemoTables,
  bookingId: string,
  toStatus: BookingStatus,
  actor: Actor,
  note: string | null = null,
): Booking {
  const booking = store.booking(bookingId) ?? fail('BOOKING_NOT_FOUND');
  const from = booking.status;
  if (!transitionAllowed(from, toStatus)) fail('INVALID_TRANSITION');
  // A booking that already holds its time keeps it, though the team may have shrunk since.
  if (blocksSlot(toStatus) && !blocksSlot(from) && !hasFreeSlot(store, booking)) {
    fail('SLOT_CONFLICT');
  }

  const now = iso();
  booking.status = toStatus;
  booking.updated_at = now;
  if (toStatus === 'accepted') {
    booking.accepted_at = now;
    // Runs after the status is already accepted, so `leastBusyMember` has to leave this booking
    // out of its own counts.
    assignMember(store, booking);
  }
  if (toStatus === 'in_progress') booking.started_at = now;
  // A booking completed again after a dispute keeps its first time.
  if (toStatus === 'completed') booking.completed_at ??= now;
  if (toStatus === 'cancelled') booking.cancelled_at = now;
  if (releasesPromotion.includes(toStatus)) {
    booking.status_reason = note;
    // Deleting the record of use lets the promotion no longer count as spent on this booking.
    store.redemptions = store.redemptions.filter((use) => use.booking_id !== bookingId);
  }

  // The history knows no moderator role, so that one is written as admin.
  store.addHistory(booking, from, actor.role === 'moderator' ? 'admin' : actor.role, note, now);

  // Settling follows the status change because it is given only the booking and no target status.
  settle(store, booking);

  // A booking completed again after a dispute does not come from in_progress, so it does not raise
  // the professional's count a second time.
  if (from === 'in_progress') {
    if (toStatus === 'completed') {
      const professional = store.professional(booking.professional_id);
      if (professional) professional.completed_count += 1;
    }
    // Once the visit is no longer running, unanswered extras expire whatever the new status is.
    // Extras already answered keep their status.
    for (const extra of store.extras) {
      if (extra.booking_id !== bookingId || extra.status !== 'proposed') continue;
      extra.status = 'expired';
      extra.responded_at = now;
    }
  }

  syncClient(store, booking);
  return booking;
}

/** Gives an accepted booking to someone of the team, where clients can choose but did not. */
export function assignMember(store: DemoTables, booking: Booking): void {
  // A member already set is kept, whether chosen by the client or copied from the first booking of
  // a series.
  if (booking.team_member_id || !store.teamChoice.has(booking.professional_id)) return;
  booking.team_member_id = leastBusyMember(store, booking);
}

/**
 * The booking itself is excluded, otherwise it could stand in its own way.
 */
const hasFreeSlot = (store: DemoTables, booking: Booking): boolean =>
  slotFree(
    store,
    booking.professional_id,
    toMs(booking.scheduled_start),
    toMs(booking.scheduled_end),
    { excludeId: booking.id, memberId: booking.team_member_id },
  );

/** The free member with the fewest bookings that day; null when all are taken. */
function leastBusyMember(store: DemoTables, booking: Booking): string | null {
  const start = toMs(booking.scheduled_start);
  const end = toMs(booking.scheduled_end);
  const day = localDay(start);
  const bookings = store.bookingsOfPro(booking.professional_id);

  let chosen: string | null = null;
  // Starting at Infinity lets the first free member win with any load. With loads of 2, 1 and 1
  // the second member is chosen, because a tie keeps the earlier one.
  let smallestLoad = Infinity;
  for (const { id, professional_id } of store.team) {
    if (professional_id !== booking.professional_id) continue;
    if (!demoMemberAvailable(store, id, start, end, booking.id, booking.service_id)) continue;
    // Bookings without a member match nobody here, so they make no single member look busy.
    const own = bookings.filter((b) => b.team_member_id === id && b.id !== booking.id);
    const isTaken =
      own.some(
        (b) => blocksSlot(b.status) && overlaps(b.scheduled_start, b.scheduled_end, start, end),
      ) ||
      store.blocks.some(
        (block) =>
          block.team_member_id === id && overlaps(block.starts_at, block.ends_at, start, end),
      );
    if (isTaken) continue;
    // Completed visits count towards the day's load although they no longer hold a slot, so a
    // member who has worked all morning is not taken for idle.
    const load = own.filter(
      (b) =>
        (blocksSlot(b.status) || b.status === 'completed') && localDay(b.scheduled_start) === day,
    ).length;
    if (load < smallestLoad) [chosen, smallestLoad] = [id, load];
  }
  return chosen;
}
