/** Instants in milliseconds, `end` exclusive. */
export interface BusyInterval {
  start: number;
  end: number;
  /** The team member it occupies. */
  member: string | null;
  /** It occupies the whole team. */
  wide: boolean;
}

/** How many bookings run side by side; a professional without a team takes one at a time. */
export const teamCapacity = (activeMembers: number): number => Math.max(1, activeMembers);

/** Whether one more booking fits into [start, end). */
export function seatIsFree(
  busy: readonly BusyInterval[],
  start: number,
  end: number,
  capacity: number,
  member: string | null = null,
  exclusive = false,
): boolean {
  const overlapping = busy.filter((interval) => interval.start < end && interval.end > start);
  if (overlapping.some((interval) => interval.wide)) return false;
  if (member !== null && overlapping.some((interval) => interval.member === member)) return false;
  if (exclusive && overlapping.length > 0) return false;

  // The number at work at once rises only where an interval starts.
  const instants = [start, ...overlapping.map((i) => i.start).filter((at) => at > start)];
  return instants.every(
    (at) => overlapping.filter((i) => i.start <= at && at < i.end).length < capacity,
  );
}
