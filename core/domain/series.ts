import { toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';

export const SERIES_FREQUENCIES = ['weekly', 'biweekly', 'monthly'] as const;
export type SeriesFrequency = (typeof SERIES_FREQUENCIES)[number];

/** How many visits a client may ask for; null runs until it is stopped. */
export const SERIES_COUNTS = [4, 8, 12, null] as const;

/** Visits become bookings only when they are this near. */
export const SERIES_HORIZON_DAYS = 28;

export const RECURRENCE_CATEGORY_SLUGS: readonly string[] = ['menage', 'jardinage'];

/**
 * The start of visit number `index`, counted from 1. Calendar arithmetic on the device's own
 * clock, so that a change of legal time does not move the hour.
 */
export function seriesStart(firstStart: Instant, frequency: SeriesFrequency, index: number): Date {
  const date = new Date(toMs(firstStart));
  if (frequency !== 'monthly') {
    date.setDate(date.getDate() + (frequency === 'weekly' ? 7 : 14) * (index - 1));
    return date;
  }
  const day = date.getDate();
  // By way of the first of the month: 31 January plus one month would land in March.
  date.setDate(1);
  date.setMonth(date.getMonth() + index - 1);
  const daysInMonth = new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();
  date.setDate(Math.min(day, daysInMonth));
  return date;
}
