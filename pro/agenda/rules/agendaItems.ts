import type { AgendaBlock, ProBookingView } from '@/core/api/records';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { zonedToUtc } from '@/core/domain/brandTime';
import type { BookingStatus, Instant } from '@/core/domain/types';
import { addDays } from '@/core/domain/zonedTime';

/** The statuses that occupy time. */
export const ACTIVE: readonly BookingStatus[] = ['pending', 'accepted', 'in_progress'];
/** Those that the week shows. */
export const SHOWN: readonly BookingStatus[] = [...ACTIVE, 'completed'];

interface Span {
  /** The id of the booking or the block. */
  key: string;
  /** In milliseconds, and not cut to the day that lists it. */
  start: number;
  end: number;
}

/** One entry of a day: a booking, or what the professional entered. */
export type AgendaItem = Span &
  ({ booking: ProBookingView; block: null } | { booking: null; block: AgendaBlock });

/** From local midnight to the next: 23 or 25 hours when the clocks change. */
export const dayBounds = (day: string): [start: number, end: number] => [
  zonedToUtc(day, '00:00'),
  zonedToUtc(addDays(day, 1), '00:00'),
];

/** By start; of those that start together, bookings first. */
export function itemsOf(
  day: string,
  bookings: readonly ProBookingView[],
  blocks: readonly AgendaBlock[],
  statuses: readonly BookingStatus[] = SHOWN,
  now: Instant = Date.now(),
): AgendaItem[] {
  const [dayStart, dayEnd] = dayBounds(day);
  const items: AgendaItem[] = [
    ...bookings
      .filter((booking) => statuses.includes(effectiveStatus(booking, now)))
      .map((booking) => ({
        key: booking.id,
        start: Date.parse(booking.scheduled_start),
        end: Date.parse(booking.scheduled_end),
        booking,
        block: null,
      })),
    ...blocks.map((block) => ({
      key: block.id,
      start: Date.parse(block.starts_at),
      end: Date.parse(block.ends_at),
      booking: null,
      block,
    })),
  ];
  return items
    .filter(({ start, end }) => start < dayEnd && end > dayStart)
    .sort((a, b) => a.start - b.start);
}
