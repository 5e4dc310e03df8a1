import { brand } from '@/core/domain/brand';
import { HOUR_MS } from '@/core/domain/instants';
import { wallClockMs } from '@/core/domain/zonedTime';
import { rememberOffsets } from '@/core/domain/zoneOffsets';

interface ZonedParts {
  y: number;
  mo: number;
  d: number;
  h: number;
  mi: number;
}

/**
 * An instant, in milliseconds, on the brand's wall clock. For lists and messages, which must show
 * something even on a phone that lacks the zone's data: unlike `localDay` it never fails.
 */
export function zonedParts(ms: number): ZonedParts {
  const wallClock = new Date(ms + offsetMs(ms));
  return {
    y: wallClock.getUTCFullYear(),
    mo: wallClock.getUTCMonth() + 1,
    d: wallClock.getUTCDate(),
    h: wallClock.getUTCHours(),
    mi: wallClock.getUTCMinutes(),
  };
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

const offsetMs = rememberOffsets((ms) => {
  const format = brandFormatter();
  try {
    const read = format && (readParts(format, ms) ?? readText(format, ms));
    if (read !== null) return read - ms;
  } catch {
    // As below.
  }
  // The zone's own offset most of the year.
  return HOUR_MS;
});

/** Null once the platform has refused to make it. */
let formatter: Intl.DateTimeFormat | null | undefined;

function brandFormatter(): Intl.DateTimeFormat | null {
  if (formatter === undefined) {
    try {
      formatter = new Intl.DateTimeFormat('en-US', {
        timeZone: brand.timezone,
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

function readParts(format: Intl.DateTimeFormat, ms: number): number | null {
  const read: Partial<Record<Intl.DateTimeFormatPartTypes, number>> = {};
  for (const { type, value } of format.formatToParts(ms)) read[type] = Number(value);
  return asUtc(read.year, read.month, read.day, read.hour, read.minute);
}

/** Some engines return unusable parts but a good text, "MM/DD/YYYY, HH:MM". */
function readText(format: Intl.DateTimeFormat, ms: number): number | null {
  const [month, day, year, hour, minute] = (format.format(ms).match(/\d+/g) ?? []).map(Number);
  return asUtc(year, month, day, hour, minute);
}

/** The wall clock's reading as if it showed UTC; null for an impossible one. */
function asUtc(year = NaN, month = NaN, day = NaN, hour = NaN, minute = NaN): number | null {
  const isWithin = (value: number, least: number, most: number) => value >= least && value <= most;
  const valid =
    Number.isFinite(year) &&
    isWithin(month, 1, 12) &&
    isWithin(day, 1, 31) &&
    isWithin(hour, 0, 24) &&
    isWithin(minute, 0, 59);
  return valid ? Date.UTC(year, month - 1, day, hour % 24, minute) : null;
}
