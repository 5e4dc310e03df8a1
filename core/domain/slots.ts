import { brand } from '@/core/domain/brand';
import { DAY_MS, HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import type { AvailabilityWindow, Instant, Slot } from '@/core/domain/types';
import { weekdayOf, zonedTimeToUtc } from '@/core/domain/zonedTime';

export interface SlotRequest {
  /** "YYYY-MM-DD" */
  day: string;
  /** Of the whole week. */
  windows: readonly AvailabilityWindow[];
  /** Days on which the professional is closed. */
  exceptions: readonly string[];
  /** Of the whole booking: the service's duration times the quantity. */
  durationMinutes: number;
  stepMinutes: number;
  busy: readonly { start: Instant; end: Instant }[];
  now: Instant;
  /** May be fractional. */
  minLeadHours: number;
  maxAdvanceDays: number;
  timeZone?: string;
}

/** The bookable slots of one day, in time order. */
export function generateSlots(request: SlotRequest): Slot[] {
  const { day, windows, exceptions, busy, timeZone = brand.timezone } = request;
  const step = request.stepMinutes * MINUTE_MS;
  if (exceptions.includes(day) || !Number.isFinite(step) || step <= 0) return [];

  const now = toMs(request.now);
  const earliest = now + request.minLeadHours * HOUR_MS;
  const latest = now + request.maxAdvanceDays * DAY_MS;
  const duration = request.durationMinutes * MINUTE_MS;
  const taken = busy.map(({ start, end }) => ({ start: toMs(start), end: toMs(end) }));
  const weekday = weekdayOf(day);

  const starts: number[] = [];
  for (const window of windows) {
    if (window.weekday !== weekday) continue;
    const opens = zonedTimeToUtc(day, window.start_time, timeZone).getTime();
    const closes = zonedTimeToUtc(day, window.end_time, timeZone).getTime();
    // Starts stand on a grid counted from the epoch, so that all professionals share it.
    const first = Math.ceil(opens / step) * step;
    for (let start = first; start + duration <= closes && start <= latest; start += step) {
      const end = start + duration;
      if (start < earliest) continue;
      if (taken.some((range) => start < range.end && range.start < end)) continue;
      starts.push(start);
    }
  }

  return starts
    .sort((a, b) => a - b)
    .map((start) => ({
      slot_start: new Date(start).toISOString(),
      slot_end: new Date(start + duration).toISOString(),
    }));
}
