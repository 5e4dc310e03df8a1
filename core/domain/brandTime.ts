import { brand } from '@/core/domain/brand';
import { HOUR_MS, MINUTE_MS } from '@/core/domain/instants';
import { wallClockMs } from '@/core/domain/zonedTime';

export interface ZonedParts {
  y: number;
  mo: number;
  d: number;
  h: number;
  mi: number;
}

const zone = brand.timezone;

/** Null once the platform has refused to make it. */
let formatter: Intl.DateTimeFormat | null | undefined;

function brandFormatter(): Intl.DateTimeFormat | null {
  if (formatter === undefined) {
    try {
      formatter = new Intl.DateTimeFormat('en-US', {
        timeZone: zone,
        hourCycle: 'h23',
        numberingSystem: 'latn',
        year: 'numeric',
        month: '2-digit',
        day: '2-digit',
        hour: '2-digit',
        minute: '2-digit',
      });
    } catch {
      formatter = null;
    }
  }
  return formatter;
}

/**
 * An instant, in milliseconds, on the brand's wall clock. For lists and messages, which must show
 * something even on a phone that lacks the zone's data: unlike `localDay` it never fails.
 */
export function zonedParts(ms: number): ZonedParts {
  const format = brandFormatter();
  if (format) {
    try {
      const parts = fromFormattedParts(format, ms) ?? fromFormattedText(format, ms);
      if (parts) return parts;
    } catch {
      // Read below, at the offset that the zone has most of the year.
    }
  }
  const date = new Date(ms + HOUR_MS);
  return {
    y: date.getUTCFullYear(),
    mo: date.getUTCMonth() + 1,
    d: date.getUTCDate(),
    h: date.getUTCHours(),
    mi: date.getUTCMinutes(),
  };
}

function fromFormattedParts(format: Intl.DateTimeFormat, ms: number): ZonedParts | null {
  const read: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {};
  for (const { type, value } of format.formatToParts(ms)) read[type] = Number(value);
  return validParts(read.year, read.month, read.day, read.hour, read.minute);
}

/** Some engines return unusable parts but a good text, "MM/DD/YYYY, HH:MM". */
function fromFormattedText(format: Intl.DateTimeFormat, ms: number): ZonedParts | null {
  const [month, day, year, hour, minute] = (format.format(ms).match(/\d+/g) ?? []).map(Number);
  return validParts(year, month, day, hour, minute);
}

function validParts(y = NaN, mo = NaN, d = NaN, hour = NaN, mi = NaN): ZonedParts | null {
  const valid =
    Number.isFinite(y) &&
    mo >= 1 &&
    mo <= 12 &&
    d >= 1 &&
    d <= 31 &&
    hour >= 0 &&
    hour <= 24 &&
    mi >= 0 &&
    mi <= 59;
  return valid ? { y, mo, d, h: hour % 24, mi } : null;
}

const twoDigits = (n: number): string => String(n).padStart(2, '0');

export function zonedDay(ms: number): string {
  const { y, mo, d } = zonedParts(ms);
  return `${y}-${twoDigits(mo)}-${twoDigits(d)}`;
}

export function zonedHm(ms: number): string {
  const { h, mi } = zonedParts(ms);
  return `${twoDigits(h)}:${twoDigits(mi)}`;
}

/** Minutes since the wall clock's midnight. */
export function zonedMinutes(ms: number): number {
  const { h, mi } = zonedParts(ms);
  return h * 60 + mi;
}

export function zonedToUtc(day: string, time: string): number {
  const wallClock = wallClockMs(day, time);
  const guess = wallClock - offsetMs(wallClock);
  return wallClock - offsetMs(guess);
}

function offsetMs(ms: number): number {
  const { y, mo, d, h, mi } = zonedParts(ms);
  return Date.UTC(y, mo - 1, d, h, mi) - Math.floor(ms / MINUTE_MS) * MINUTE_MS;
}
