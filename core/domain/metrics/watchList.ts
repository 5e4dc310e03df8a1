/*
 * Finds accounts whose recent bookings show unusual behaviour. The bookings left after the
 * exclusions are grouped once by customer and once by professional, and each group is turned into
 * an entry with all its signals, even those of 0. Only then are signals below their limit dropped,
 * then entries left with none, and the rest ranked by their summed counts.
 */
import { isActive } from '@/core/domain/bookingStatus';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { type MetricsBooking, withoutExcluded } from '@/core/domain/metrics/metricsBookings';
import type { Instant } from '@/core/domain/types';

export interface WatchSignal {
  kind: 'cancellations' | 'burst' | 'overlap' | 'unanswered';
  count: number;
}

export interface WatchEntry {
  who: 'customer' | 'professional';
  id: string;
  name: string;
  signals: WatchSignal[];
}

/** From how many events on an account deserves a look. */
export const WATCH_LIMITS = { cancellations7d: 3, burst24h: 4, unanswered30d: 3 } as const;

/** Accounts that need watching, the most signals first. */
export function watchList(
  bookings: readonly MetricsBooking[],
  excluded: ReadonlySet<string>,
  now: Instant,
): WatchEntry[] {
  const nowMs = toMs(now);
  const counted = withoutExcluded(bookings, excluded);
  // The limit itself is included, and an instant later than `now` has a negative age, so it counts
  // as recent.
  const isRecent = (instant: string | null, days: number) => nowMs - toMs(instant) <= days * DAY_MS;
  // Serves both sides: comparing `cancelled_by` with the account's own id leaves out what the
  // other party cancelled.
  const cancellations = (own: readonly MetricsBooking[], id: string): WatchSignal => ({
    kind: 'cancellations',
    count: own.filter(
      (booking) =>
        booking.status === 'cancelled' &&
        booking.cancelled_by === id &&
        isRecent(booking.cancelled_at, 7),
    ).length,
  });

  const customers = [...groupBy(counted, 'customer_id')].map(([id, own]): WatchEntry => {
    const burst = own.filter((booking) => isRecent(booking.created_at, 1)).length;
    return {
      who: 'customer',
      id,
      name: own[0]?.customer_first_name || '—',
      signals: [cancellations(own, id), { kind: 'burst', count: burst }, overlap(own)],
    };
  });
  const professionals = [...groupBy(counted, 'professional_id')].map(([id, own]): WatchEntry => {
    // The expiry date decides; the last update stands in for it when there is none.
    const unanswered = own.filter(
      (booking) =>
        booking.status === 'expired' && isRecent(booking.expires_at ?? booking.updated_at, 30),
    ).length;
    return {
      who: 'professional',
      id,
      name: id,
      signals: [cancellations(own, id), { kind: 'unanswered', count: unanswered }],
    };
  });

  // Signals must be filtered before the sum is taken, or counts below the limit would affect the
  // rank. Three cancellations and a burst of 4 make 7 and come before 5 unanswered requests. Equal
  // sums keep customers ahead, as the sort is stable.
  return [...customers, ...professionals]
    .map((entry) => ({ ...entry, signals: entry.signals.filter(isNotable) }))
    .filter((entry) => entry.signals.length > 0)
    .sort((a, b) => signalCount(b) - signalCount(a));
}

/**
 * `overlap` gives either 0 or at least 2, so a limit of 1 lets through any overlap.
 */
const LEAST: Readonly<Record<WatchSignal['kind'], number>> = {
  cancellations: WATCH_LIMITS.cancellations7d,
  burst: WATCH_LIMITS.burst24h,
  unanswered: WATCH_LIMITS.unanswered30d,
  overlap: 1,
};

const isNotable = ({ kind, count }: WatchSignal): boolean => count >= LEAST[kind];

const signalCount = (entry: WatchEntry): number =>
  entry.signals.reduce((sum, { count }) => sum + count, 0);

/** How many open bookings of one customer run into each other; 0 when none do. */
function overlap(own: readonly MetricsBooking[]): WatchSignal {
  // The filter makes a new array, so sorting it leaves the order of the caller's group alone.
  const open = own
    .filter(({ status }) => isActive(status))
    .sort((a, b) => toMs(a.scheduled_start) - toMs(b.scheduled_start));
  const overlaps = open.filter((booking, index) => {
    const previous = open[index - 1];
    // A booking that starts just when the one before ends does not overlap it.
    return previous && toMs(booking.scheduled_start) < toMs(previous.scheduled_end);
  }).length;
  // One is added for the booking that opens the chain: 10:00-11:00, 10:30-12:00 and 11:30-13:00
  // have two overlaps but three bookings.
  return { kind: 'overlap', count: overlaps > 0 ? overlaps + 1 : 0 };
}

function groupBy(
  bookings: readonly MetricsBooking[],
  key: 'customer_id' | 'professional_id',
): Map<string, MetricsBooking[]> {
  // A group is created with its first booking, so none is empty, and a Map keeps groups in order
  // of first appearance.
  const groups = new Map<string, MetricsBooking[]>();
  for (const booking of bookings) {
    const group = groups.get(booking[key]);
    if (group) group.push(booking);
    else groups.set(booking[key], [booking]);
  }
  return groups;
}
