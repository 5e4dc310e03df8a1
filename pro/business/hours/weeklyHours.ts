import type { ProDossier } from '@/core/api/records';
import { MIN_LEAD_CHOICES } from '@/core/domain/bookingRules';
import { splitOvernight } from '@/core/domain/openingWindows';
import type { AvailabilityWindow } from '@/core/domain/types';
import { availabilityWindowSchema } from '@/core/domain/validation';

/** "HH:MM", or empty while nothing is chosen. */
type ClockTime = string;

type Range = Pick<AvailabilityWindow, 'start_time' | 'end_time'>;

/** The hours of a day, with one pause at most. What is not after the opening lies on the next day. */
export interface Hours {
  start: ClockTime;
  end: ClockTime;
  pause: { from: ClockTime; to: ClockTime } | null;
  /**
   * What is stored for the day, where the three fields above cannot say it: a third range, for
   * instance. It holds until somebody edits the day, so that saving another one changes nothing here.
   */
  stored?: readonly Range[];
}

export interface HoursDay extends Hours {
  open: boolean;
}

/** By weekday, 0 being Sunday. */
export type HoursWeek = Readonly<Record<number, HoursDay>>;

export interface HoursEditorState {
  week: HoursWeek;
  /** Every open day then has the shared hours, whatever its own are. */
  same: boolean;
  shared: Hours;
}

/** As weekdays are shown, checked and stored. */
export const ORDER: readonly number[] = [1, 2, 3, 4, 5, 6, 0];

export const EMPTY: Hours = { start: '', end: '', pause: null };

export const HALF_HOURS: readonly ClockTime[] = Array.from(
  { length: 48 },
  (_, index) => `${String(Math.floor(index / 2)).padStart(2, '0')}:${index % 2 ? '30' : '00'}`,
);

/** Null: no minimum. */
export const LEAD_CHOICES: readonly (number | null)[] = [null, ...MIN_LEAD_CHOICES];

export const leadOf = ({ professional }: Pick<ProDossier, 'professional'>): number | null =>
  professional.min_lead_minutes ?? null;

export const minutes = (time: ClockTime): number =>
  Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5));

export const isNextDay = (time: ClockTime, start: ClockTime): boolean =>
  time !== '' && start !== '' && minutes(time) <= minutes(start);

export const sameHours = (a: Hours, b: Hours): boolean => fingerprint(a) === fingerprint(b);

const fingerprint = ({ start, end, pause, stored = [] }: Hours) =>
  JSON.stringify([start, end, pause?.from, pause?.to, stored]);

/** Of one day, as `displayWindows` gives them. */
export function fromWindows(windows: readonly AvailabilityWindow[]): Hours {
  const ranges = windows.map(({ start_time, end_time }) => ({
    start_time: start_time.slice(0, 5),
    end_time: end_time.slice(0, 5),
  }));
  const [first, second] = ranges;
  if (!first) return { ...EMPTY };

  const hours: Hours = {
    start: first.start_time,
    end: (second ?? first).end_time,
    pause: second ? { from: first.end_time, to: second.start_time } : null,
  };
  return ranges.length > 2 || problem(hours) ? { ...hours, stored: ranges } : hours;
}

/** From the windows as `displayWindows` gives them. */
export function initialEditor(windows: readonly AvailabilityWindow[]): HoursEditorState {
  const days = ORDER.map((weekday) => {
    const own = windows.filter((window) => window.weekday === weekday);
    return [weekday, { open: own.length > 0, ...fromWindows(own) }] as const;
  });
  const [first, ...others] = days.map(([, day]) => day).filter((day) => day.open);
  return {
    week: Object.fromEntries(days),
    same: others.every((day) => first !== undefined && sameHours(day, first)),
    shared: first ? withoutOpen(first) : { ...EMPTY },
  };
}

export const withoutOpen = ({ start, end, pause, stored }: HoursDay): Hours => ({
  start,
  end,
  pause,
  stored,
});

export function problem(hours: Hours): 'missing' | 'pause' | null {
  const { start, end, pause, stored } = hours;
  if (stored) return null;
  // Midnight to midnight is the whole day.
  if (!start || !end || (start === end && start !== '00:00')) return 'missing';
  if (!pause) return null;
  if (!pause.from || !pause.to) return 'pause';

  const sinceMidnight = (time: ClockTime) => minutes(time) + (isNextDay(time, start) ? 1440 : 0);
  const inOrder =
    sinceMidnight(pause.from) < sinceMidnight(pause.to) &&
    sinceMidnight(pause.to) < sinceMidnight(end);
  return inOrder ? null : 'pause';
}

/** The stretches of work of one day; each may run past midnight. */
export function rangesOf({ start, end, pause, stored }: Hours): readonly Range[] {
  if (stored) return stored;
  if (!pause) return [{ start_time: start, end_time: end }];
  return [
    { start_time: start, end_time: pause.from },
    { start_time: pause.to, end_time: end },
  ];
}

/** What to store. Null while a time is missing. */
export function toWindows({ week, same, shared }: HoursEditorState): AvailabilityWindow[] | null {
  const open = ORDER.flatMap((weekday) => {
    const day = week[weekday];
    return day?.open ? [{ weekday, hours: same ? shared : day }] : [];
  });
  if (open.some(({ hours }) => problem(hours) === 'missing')) return null;
  const days = open.map(({ weekday, hours }) => ({
    weekday,
    windows: rangesOf(hours).flatMap((range, index) => {
      // After a pause that ends past midnight, the work goes on within the next day.
      const isTomorrow = !hours.stored && index > 0 && isNextDay(range.start_time, hours.start);
      return splitOvernight({ ...range, weekday: isTomorrow ? (weekday + 1) % 7 : weekday });
    }),
  }));
  const windows = days.flatMap((day) =>
    day.windows.flatMap((window) => {
      if (window.weekday === day.weekday) return window;
      const next = days.find(({ weekday }) => weekday === window.weekday);
      return untilOpening(window, next?.windows ?? []);
    }),
  );
  return windows.every((window) => availabilityWindowSchema.safeParse(window).success)
    ? withoutOverlaps(windows)
    : null;
}

/**
 * A night that runs into the next day's hours, parted where these begin. Stored as one window, the two
 * would be read back as the night's alone, and the day as closed.
 */
function untilOpening(
  night: AvailabilityWindow,
  nextDay: readonly AvailabilityWindow[],
): AvailabilityWindow[] {
  const [opening] = nextDay
    .filter(({ weekday }) => weekday === night.weekday)
    .map((window) => window.start_time)
    .filter((start) => night.start_time < start && start < night.end_time)
    .sort();
  if (!opening) return [night];
  return [
    { ...night, end_time: opening },
    { ...night, start_time: opening },
  ];
}

/** A night that runs into the next day's hours would offer clients the same times twice. */
function withoutOverlaps(windows: readonly AvailabilityWindow[]): AvailabilityWindow[] {
  return windows.reduce<AvailabilityWindow[]>((merged, window) => {
    const overlapping = merged.filter(
      (other) =>
        other.weekday === window.weekday &&
        other.start_time < window.end_time &&
        window.start_time < other.end_time,
    );
    const [place] = overlapping;
    if (!place) return [...merged, window];
    const all = [window, ...overlapping];
    const union = {
      weekday: window.weekday,
      start_time: all.map((one) => one.start_time).reduce((a, b) => (a < b ? a : b)),
      end_time: all.map((one) => one.end_time).reduce((a, b) => (a > b ? a : b)),
    };
    return merged.flatMap((other) =>
      other === place ? [union] : overlapping.includes(other) ? [] : [other],
    );
  }, []);
}
