/*
 * Turns the bookings into a grid of figures for a rolling window that ends at `now`. All the
 * summaries work on the same list: one is told the length of the window in days, the others the
 * instant at which it starts. Nothing is fetched here, as the caller hands over both the list and
 * the clock. Figures about money on hold and rewards appear only when there is something to count.
 */
import type { ProBookingView } from '@/core/api/records';
import { DAY_MS } from '@/core/domain/instants';
import { activitySummary, onHoldTotal } from '@/core/domain/statistics';
import { useI18n } from '@/core/i18n/I18nProvider';
import { loyaltyText, loyaltyTotals, Stat, StatGrid, usePro } from '@/pro/kit';
import { Gap, T } from '@/shell/ui';

import { insightsText } from './insightsText';
import { percent } from './percent';

export interface ActivityStatsProps {
  bookings: readonly ProBookingView[];
  now: number;
}

/**
 * The caption is a fixed text that takes no number, so another length here needs another text
 * there.
 */
const DAYS = 30;

/** The last 30 days in figures. */
export function ActivityStats({ bookings, now }: ActivityStatsProps) {
  const { t } = useI18n();
  const { locale, money } = usePro();
  const tx = insightsText(locale);
  const loyalty = loyaltyText(locale);

  // Counted back from the present moment, not from midnight or the start of a month.
  const since = now - DAYS * DAY_MS;
  const activity = activitySummary(bookings, now, DAYS);
  const onHold = onHoldTotal(bookings, since);
  const rewards = loyaltyTotals(bookings, since);
  // Null means that there is nothing to average, which is shown as a dash and not as an amount of
  // zero.
  const average = activity.average_cents;

  return (
    <>
      <T variant="caption" color="textMuted">
        {tx.last30}
      </T>
      <Gap size="sm" />
      <StatGrid>
        <Stat label={tx.received} value={activity.received} />
        <Stat
          label={tx.acceptance}
          value={percent(activity.acceptance_pct)}
          hint={tx.acceptanceHint}
        />
        <Stat label={tx.revenue30} value={money(activity.amount_cents)} />
        <Stat
          label={tx.average}
          value={average === null ? '—' : money(average)}
          hint={tx.averageHint}
        />
        {onHold.count > 0 && (
          <Stat
            label={t('proMoney.onHold')}
            value={money(onHold.amount_cents)}
            hint={t('proMoney.onHoldHint')}
          />
        )}
        {rewards.count > 0 && (
          <Stat
            label={loyalty.stat}
            value={rewards.count}
            hint={loyalty.statHint(money(rewards.given_cents))}
          />
        )}
      </StatGrid>
    </>
  );
}
