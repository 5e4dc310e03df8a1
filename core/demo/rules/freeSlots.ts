/*
 * Finds the times at which an offer can be booked on a given day. It first rules out offers,
 * professionals and members that cannot be booked, then generates starts from the working hours,
 * and last removes those that clash with the agenda. demoProWorks answers the simpler question of
 * whether the day is a working day at all.
 */
import { earliestLeadHours } from '@/core/domain/bookingRules';
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import { generateSlots } from '@/core/domain/slots';
import type { Slot } from '@/core/domain/types';
import { weekdayOf } from '@/core/domain/zonedTime';
import type { DemoTables } from '../store/DemoTables';
import { slotTester } from './slotFree';

/** The free starts of an offer on a day; none when it cannot be booked. */
export function slots(
  store: DemoTables,
  offerId: string,
  day: string,
  quantity: number,
  memberId: string | null = null,
): Slot[] {
  // An unknown or inactive offer leaves this undefined; the two lookups below then find nothing,
  // and the result is an empty list.
  const offer = store.proServices.find((row) => row.id === offerId && row.is_active);
  const service = store.services.find((row) => row.id === offer?.service_id);
  const professional = store.professional(offer?.professional_id);
  if (!service || !professional) return [];
  if (professional.status !== 'approved' || !professional.accepting_requests) return [];
  if (memberId !== null && !memberChoosable(store, professional.id, memberId)) return [];

  // A quantity below 1 counts as 1. A 60-minute service taken 3 times needs 180 minutes in one
  // piece.
  const minutes = service.duration_minutes * Math.max(1, quantity);
  // busy stays empty because occupied time is left to the tester below, which also takes the
  // member and the service into account.
  const candidates = generateSlots({
    day,
    windows: store.availability.filter((row) => row.professional_id === professional.id),
    exceptions: daysOff(store, professional.id),
    durationMinutes: minutes,
    stepMinutes: store.setting('slot_step_minutes', 30),
    busy: [],
    now: Date.now(),
    minLeadHours: earliestLeadHours(store.rules(), professional.min_lead_minutes),
    maxAdvanceDays: store.setting('max_advance_days', 30),
  });
  const first = candidates[0];
  const last = candidates.at(-1);
  if (!first || !last) return [];

  // Built once for the span from the first start to the last end, then asked for each candidate.
  // This relies on the candidates being in order of time.
  const isFree = slotTester(store, professional.id, toMs(first.slot_start), toMs(last.slot_end), {
    memberId,
    serviceId: service.id,
  });
  return candidates.filter((slot) => {
    const start = toMs(slot.slot_start);
    return isFree(start, start + minutes * MINUTE_MS);
  });
}

const daysOff = (store: DemoTables, professionalId: string): string[] =>
  store.exceptions.filter((row) => row.professional_id === professionalId).map((row) => row.day);

/** Whether the offer's professional works on a day, however full it is. */
export function demoProWorks(store: DemoTables, offerId: string, day: string): boolean {
  // Neither the offer's is_active nor the professional's status matters here, so a working day is
  // not proof that slots() returns anything.
  const professionalId = store.proServices.find((row) => row.id === offerId)?.professional_id;
  if (!professionalId || daysOff(store, professionalId).includes(day)) return false;
  const weekday = weekdayOf(day);
  return store.availability.some(
    (row) => row.professional_id === professionalId && row.weekday === weekday,
  );
}

/** Whether clients may pick that team member. */
export const memberChoosable = (
  store: DemoTables,
  professionalId: string,
  memberId: string,
): boolean =>
  store.teamChoice.has(professionalId) &&
  store.team.some(
    (row) => row.id === memberId && row.professional_id === professionalId && row.is_active,
  );
