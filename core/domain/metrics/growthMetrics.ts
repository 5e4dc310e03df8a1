/*
 * Condenses bookings into growth figures, places them on the ladder of stages and derives an
 * indicative value from that place. `growthMetrics` feeds `currentStage`, whose targets
 * `currentValue` averages into a position within the stage's valuation range. Nothing is stored:
 * the same bookings, exclusions, time and revenue give the same result.
 */
import { GROWTH_STAGES, type GrowthStage } from '@/core/domain/metrics/growthStages';
import { DAY_MS, toMs } from '@/core/domain/instants';
import {
  customersOf,
  type MetricsBooking,
  withoutExcluded,
} from '@/core/domain/metrics/metricsBookings';
import { percentage } from '@/core/domain/percentage';
import type { Instant } from '@/core/domain/types';

export interface GrowthMetrics {
  activePros: number;
  completed30: number;
  completedPrev30: number;
  growthPct: number | null;
  volume30Cents: number;
  averageTicketCents: number | null;
  returningRate: number | null;
  /**
   * Handed in by the caller, not derived from the bookings; 0 when left out.
   */
  revenue30Cents: number;
}

export interface StageTarget {
  key: keyof GrowthMetrics;
  value: number | null;
  target: number;
  met: boolean;
}

export function growthMetrics(
  bookings: readonly MetricsBooking[],
  excluded: ReadonlySet<string>,
  now: Instant,
  revenue30Cents = 0,
): GrowthMetrics {
  const nowMs = toMs(now);
  const completed = withoutExcluded(bookings, excluded).filter(
    (booking) => booking.status === 'completed',
  );
  const between = (fromDays: number, toDays: number) =>
    completed.filter((booking) => {
      // A completed booking without a completion time is dated by its planned start.
      const at = toMs(booking.completed_at ?? booking.scheduled_start);
      // The older end is excluded and the newer one included, so a booking of exactly 30 days ago
      // falls into the previous period and none counts twice.
      return at > nowMs - fromDays * DAY_MS && at <= nowMs - toDays * DAY_MS;
    });

  const last30 = between(30, 0);
  const completed30 = last30.length;
  const completedPrev30 = between(60, 30).length;
  const volume30Cents = last30.reduce((sum, booking) => sum + booking.total_cents, 0);
  // Over 90 days, unlike the other figures, which gives customers more time to come back.
  const customers = customersOf(between(90, 0));
  return {
    activePros: new Set(last30.map((booking) => booking.professional_id)).size,
    completed30,
    completedPrev30,
    growthPct: percentage(completed30 - completedPrev30, completedPrev30),
    volume30Cents,
    averageTicketCents: completed30 === 0 ? null : Math.round(volume30Cents / completed30),
    returningRate: percentage(customers.returning, customers.all),
    revenue30Cents,
  };
}

const targetsOf = (stage: GrowthStage, metrics: GrowthMetrics): StageTarget[] =>
  (Object.entries(stage.targets) as [keyof GrowthMetrics, number][]).map(([key, target]) => {
    // A metric that could not be computed is null and counts as missed.
    const value = metrics[key];
    return { key, value, target, met: value !== null && value >= target };
  });

/** The first stage not yet reached; the last one, with nothing left to reach, when all are. */
export function currentStage(metrics: GrowthMetrics): {
  stage: GrowthStage;
  targets: StageTarget[];
} {
  for (const stage of GROWTH_STAGES) {
    const targets = targetsOf(stage, metrics);
    if (targets.some(({ met }) => !met)) return { stage, targets };
  }
  return { stage: GROWTH_STAGES[GROWTH_STAGES.length - 1] ?? GROWTH_STAGES[0], targets: [] };
}

/** An indicative valuation: what an investor might see, and what a sale might bring. */
export function currentValue(metrics: GrowthMetrics): {
  investorDh: number;
  progressPct: number;
  saleLowDh: number;
  saleHighDh: number;
} {
  const { stage, targets } = currentStage(metrics);
  // Capped at 1, so that overshooting one target cannot make up for another.
  const reached = targets.map(({ value, target }) =>
    value === null || target <= 0 ? 0 : Math.min(1, Math.max(0, value / target)),
  );
  // With 5 of 5 professionals and 10 of 20 bookings, (1 + 0.5) / 2 gives 0.75, and a range of 1 to
  // 3 million gives 2,500,000. No targets left means the top of the last range.
  const progress =
    reached.length === 0 ? 1 : reached.reduce((sum, part) => sum + part, 0) / reached.length;
  // Cents to dirhams, then twelve times the 30-day figure.
  const yearlyRevenueDh = (metrics.revenue30Cents / 100) * 12;
  return {
    investorDh: Math.round(stage.fromDh + (stage.toDh - stage.fromDh) * progress),
    progressPct: Math.round(progress * 100),
    saleLowDh: Math.max(50_000, Math.round(2 * yearlyRevenueDh)),
    saleHighDh: Math.max(300_000, Math.round(4 * yearlyRevenueDh)),
  };
}
