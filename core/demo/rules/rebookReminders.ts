/*
 * Goes through completed bookings and tells clients when the offer's rebooking interval has
 * passed. The store's record of sent reminders ties the runs together: it keeps a booking from
 * being reminded twice and spaces out reminders for the same client and professional.
 */
import type { Booking } from '@/core/api/records';
import { isActive } from '@/core/domain/bookingStatus';
import { DAY_MS, toMs } from '@/core/domain/instants';
import type { DemoTables } from '../store/DemoTables';
import { memberChoosable } from './freeSlots';

const GOES_OUT_FOR_MS = 14 * DAY_MS;
const QUIET_MS = 7 * DAY_MS;

/**
 * Falls back on the planned end when no completion time was recorded.
 */
const doneAt = (booking: Booking): number => toMs(booking.completed_at ?? booking.scheduled_end);

/** Reminds clients to book again, once per booking; answers how many were reminded. */
export function sendRebookReminders(store: DemoTables, now: Date | number = Date.now()): number {
  // Hardly any professional asks for reminders, and this runs at each look at the notifications.
  if (!store.proServices.some((offer) => offer.is_active && offer.rebook_after_days)) return 0;

  const at = Number(now);
  // Oldest first, so when two services at one professional are due, the earlier visit gets the
  // reminder and the other has to wait. The filter makes a new array, so sorting leaves the
  // table's order alone.
  const candidates = store.bookings
    .filter((booking) => booking.status === 'completed' && !store.rebookSent.has(booking.id))
    .sort((a, b) => doneAt(a) - doneAt(b));

  let sent = 0;
  for (const booking of candidates) if (remind(store, booking, at)) sent += 1;
  return sent;
}

function remind(store: DemoTables, booking: Booking, now: number): boolean {
  const { customer_id, professional_id, service_id, team_member_id } = booking;
  const offer = store.proServices.find(
    (row) =>
      row.professional_id === professional_id &&
      row.service_id === service_id &&
      row.is_active &&
      row.rebook_after_days,
  );
  const professional = store.professional(professional_id);
  if (!offer?.rebook_after_days || !professional) return false;
  if (professional.status !== 'approved' || !professional.accepting_requests) return false;

  const customer = store.profile(customer_id);
  if (customer?.status !== 'active' || customer.rebook_reminders === false) return false;

  const due = doneAt(booking) + offer.rebook_after_days * DAY_MS;
  // Done on 1 June with an interval of 30 days, a booking is due on 1 July and can be reminded
  // until just before 15 July. Later than that it is passed over.
  if (due > now || due + GOES_OUT_FOR_MS <= now) return false;
  if (store.isBlocked(customer_id, professional_id)) return false;

  const together = store
    .bookingsOfCustomer(customer_id)
    .filter((other) => other.professional_id === professional_id && other !== booking);
  // Any active booking with this professional counts, but a completed one only if it was for the
  // same service and later.
  const hasBookedSince = together.some(
    (other) =>
      isActive(other.status) ||
      (other.status === 'completed' &&
        other.service_id === service_id &&
        doneAt(other) > doneAt(booking)),
  );
  // A booking never reminded counts as infinitely long ago, so it does not hold this one back.
  const wasReminded = together.some(
    (other) => now - (store.rebookSent.get(other.id) ?? -Infinity) < QUIET_MS,
  );
  if (hasBookedSince || wasReminded) return false;

  // Recorded at once, so the next candidates in the same run already see it.
  store.rebookSent.set(booking.id, now);
  // A member who can no longer be chosen is left out, and the reminder goes out without one.
  const isMemberThere = team_member_id && memberChoosable(store, professional_id, team_member_id);
  store.notify(
    customer_id,
    'rebook_reminder',
    'Il est temps de reprendre rendez-vous',
    `« ${booking.service_name} » chez ${professional.display_name} : choisissez votre heure en un geste.`,
    booking.id,
    {
      professional_id,
      professional_service_id: offer.id,
      service_id,
      ...(booking.location_mode && { location_mode: booking.location_mode }),
      ...(booking.address_id && { address_id: booking.address_id }),
      ...(isMemberThere && { team_member_id }),
    },
  );
  return true;
}
