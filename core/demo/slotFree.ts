import { blocksSlot } from '@/core/domain/bookingStatus';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { seatIsFree, teamCapacity, type BusyInterval } from '@/core/domain/team';
import type { DemoStore } from './DemoStore';
import { demoMemberAvailable } from './members';
import { iso } from './rows';

export interface SlotTest {
  /** A booking or block to leave out. */
  excludeId?: string | null;
  memberId?: string | null;
  /** Nothing at all may overlap. */
  exclusive?: boolean;
}

/**
 * A test for many times of one professional between two instants (in milliseconds): it reads the
 * agenda once.
 */
export function slotTester(
  store: DemoStore,
  professionalId: string,
  from: number,
  to: number,
  { excludeId, memberId = null, exclusive = false }: SlotTest = {},
): (start: number, end: number) => boolean {
  const busy = busyIntervals(store, professionalId, from, to, excludeId);
  const capacity = teamCapacity(
    store.team.filter((member) => member.professional_id === professionalId && member.is_active)
      .length,
  );
  return (start, end) =>
    (memberId === null || demoMemberAvailable(store, memberId, start, end, excludeId)) &&
    seatIsFree(busy, start, end, capacity, memberId, exclusive);
}

function busyIntervals(
  store: DemoStore,
  professionalId: string,
  from: number,
  to: number,
  excludeId?: string | null,
): BusyInterval[] {
  // Texts compare faster than they parse. The spare day covers differences in how they are written.
  const after = iso(from - DAY_MS);
  const before = iso(to + DAY_MS);
  const busy: BusyInterval[] = [];
  for (const booking of store.bookingsOfPro(professionalId)) {
    if (!blocksSlot(booking.status) || booking.id === excludeId) continue;
    if (booking.scheduled_end < after || booking.scheduled_start > before) continue;
    busy.push({
      start: toMs(booking.scheduled_start),
      end: toMs(booking.scheduled_end),
      member: booking.team_member_id ?? null,
      wide: false,
    });
  }
  for (const block of store.blocks) {
    if (block.professional_id !== professionalId || block.id === excludeId) continue;
    const member = block.team_member_id ?? null;
    busy.push({
      start: toMs(block.starts_at),
      end: toMs(block.ends_at),
      member,
      wide: block.kind === 'block' && member === null,
    });
  }
  return busy;
}
