/**
 * Reads a zone's wall clock as if it showed UTC, to the minute. From a text in a known form: iPhones
 * give no parts of a date, or wrong ones. Null for a text in any other form.
 */
export function wallClockReader(timeZone: string): (ms: number) => number | null {
  const format = new Intl.DateTimeFormat('en-US', {
    timeZone,
    // Not `hour12: false`: some engines then write midnight as 24, a day off.
    hourCycle: 'h23',
    numberingSystem: 'latn',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
  });
  return (ms) => readWallClock(format.format(ms));
}

/** "03/01/2025, 21:05"; "03/01/2025, 9:05 PM" where the phone's settings have the last word. */
function readWallClock(text: string): number | null {
  const [month = NaN, day = NaN, year = NaN, hour = NaN, minute = NaN] = (
    text.match(/\d+/g) ?? []
  ).map(Number);
  const isWithin = (value: number, least: number, most: number) => value >= least && value <= most;
  const isValid =
    Number.isFinite(year) &&
    isWithin(month, 1, 12) &&
    isWithin(day, 1, 31) &&
    isWithin(hour, 0, 24) &&
    isWithin(minute, 0, 59);
  if (!isValid) return null;
  const half = /[AP](?=M)/i.exec(text)?.[0].toUpperCase();
  const hours = half ? (hour % 12) + (half === 'P' ? 12 : 0) : hour % 24;
  return Date.UTC(year, month - 1, day, hours, minute);
}
