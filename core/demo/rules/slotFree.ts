import type { Booking } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { DAY_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { seatIsFree, teamCapacity, type BusyInterval } from '@/core/domain/team';
import type { DemoTables } from '../store/DemoTables';
import { demoMemberAvailable } from './members';
import { iso } from '../store/rows';

interface SlotTest {
  /** A booking or block to leave out. */
  excludeId?: string | null;
  memberId?: string | null;
  /** What the member must be able to do. */
  serviceId?: string | null;
  /** Nothing at all may overlap. */
  exclusive?: boolean;
}

/**
 * A test for many times of one professional between two instants (in milliseconds): it reads the
 * agenda once.
 */
export function slotTester(
  store: DemoTables,
  professionalId: string,
  from: number,
  to: number,
  { excludeId, memberId = null, serviceId, exclusive = false }: SlotTest = {},
): (start: number, end: number) => boolean {
  const busy = busyIntervals(store, professionalId, from, to, excludeId);
  const capacity = teamCapacity(
    store.team.filter((member) => member.professional_id === professionalId && member.is_active)
      .length,
  );
  return (start, end) =>
    (memberId === null || demoMemberAvailable(store, memberId, start, end, excludeId, serviceId)) &&
    seatIsFree(busy, start, end, capacity, memberId, exclusive);
}

/** The same for one time (in milliseconds). */
export const slotFree = (
  store: DemoTables,
  professionalId: string,
  start: number,
  end: number,
  test?: SlotTest,
): boolean => slotTester(store, professionalId, start, end, test)(start, end);

/** Whether a booking could move to another start (in milliseconds), with the same team member. */
export function canMoveTo(store: DemoTables, booking: Booking, start: number): boolean {
  const { id, professional_id, duration_minutes, team_member_id } = booking;
  const end = start + duration_minutes * MINUTE_MS;
  const test = { excludeId: id, memberId: team_member_id };
  return slotFree(store, professional_id, start, end, test);
}

function busyIntervals(
  store: DemoTables,
  professionalId: string,
  from: number,
  to: number,
  excludeId?: string | null,
): BusyInterval[] {
  // Texts compare faster than they parse. The spare day covers differences in how they are written.
  const after = iso(from - DAY_MS);
  const before = iso(to + DAY_MS);
  const bookings = store
    .bookingsOfPro(professionalId)
    .filter(
      (row) =>
        blocksSlot(row.status) &&
        row.id !== excludeId &&
        row.scheduled_end > after &&
        row.scheduled_start < before,
    )
    .map((row) => ({
      start: toMs(row.scheduled_start),
      end: toMs(row.scheduled_end),
      member: row.team_member_id ?? null,
      wide: false,
    }));
  const blocks = store.blocks
    .filter((row) => row.professional_id === professionalId && row.id !== excludeId)
    .map((row) => ({
      start: toMs(row.starts_at),
      end: toMs(row.ends_at),
      member: row.team_member_id ?? null,
      wide: row.kind === 'block' && !row.team_member_id,
    }));
  return [...bookings, ...blocks];
}
