/*
 * Works out the monthly revenue in the professional's time zone and hands each month that earned
 * something to a bar. Scale and commission are settled once for the whole list.
 */
import type { ProBookingView } from '@/core/api/records';
import { monthlyRevenue } from '@/core/domain/statistics';
import { Panel, TZ, useLang, type ProScreenProps } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import { insightsText } from './insightsText';
import { MonthBar } from './MonthBar';

export interface MonthsPanelProps extends Pick<ProScreenProps, 'go'> {
  bookings: readonly ProBookingView[];
  now: number;
}

/** A bar for each of the last six months that earned something. */
export function MonthsPanel({ bookings, now, go }: MonthsPanelProps) {
  const t = insightsText(useLang().lang);
  const months = monthlyRevenue(bookings, TZ, now);
  // Months without revenue get no bar, but still count in the two values below.
  const earning = months.filter(({ amount_cents }) => amount_cents > 0);
  // One month with commission is enough to show the split under every bar and to drop the remark
  // that there is none.
  const hasCommission = months.some(({ commission_cents }) => commission_cents > 0);
  // The 1 keeps the divisor of the bars above zero, even when no month earned anything or the list
  // is empty.
  const largestCents = Math.max(1, ...months.map(({ amount_cents }) => amount_cents));
  return (
    <Panel
      title={t.byMonth}
      hint={hasCommission ? t.byMonthSub : `${t.byMonthSub} ${t.noCommission}`}
    >
      {earning.length === 0 && <T color="textMuted">{t.none}</T>}
      {earning.map((month) => (
        <MonthBar
          key={month.month}
          month={month}
          largestCents={largestCents}
          showsCommission={hasCommission}
        />
      ))}
      <Button variant="ghost" title={t.seeEarnings} onPress={() => go('/pro/revenus')} />
    </Panel>
  );
}
