import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import {
  PageHeader,
  proQueries,
  todayLocal,
  usePro,
  useProBookings,
  useRowsOnScroll,
  type ProScreenProps,
} from '@/pro/kit';
import { Gap, joinReads, Loading, Notice, Query, Screen, T, useAnswered } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { EarningsStats } from './EarningsStats';
import { MonthPanel } from './MonthPanel';
import { PaidBookings } from './PaidBookings';

/** What clients paid, and a receipt for each of them. */
export function EarningsScreen({ go }: Pick<ProScreenProps, 'go'>) {
  const { tx } = usePro();
  const [today] = useState(todayLocal);
  const rows = useRowsOnScroll(10);
  const earnings = useQuery(proQueries.earnings());
  const month = useQuery(proQueries.cash(`${today.slice(0, 8)}01`, today));
  const bookings = useProBookings();
  const both = joinReads(earnings, bookings);
  const isOpen = useAnswered(earnings, month, bookings);
  const pull = usePullToRefresh(() =>
    Promise.all([earnings.refetch(), month.refetch(), bookings.refetch()]),
  );

  return (
    <Screen {...pull} onScroll={rows.onScroll}>
      <PageHeader title={tx.earnings.title} subtitle={tx.earnings.sub} />
      {isOpen ? (
        <>
          {month.data && <MonthPanel summary={month.data} go={go} />}
          <Notice text={tx.earnings.rule.join('')} />
          <Gap size="lg" />
          {earnings.data === undefined && bookings.data === undefined ? (
            <Query query={both}>{() => null}</Query>
          ) : (
            <>
              <Query query={{ ...earnings, refetch: both.refetch }}>
                {(summary) => <EarningsStats summary={summary} bookings={bookings.data ?? []} />}
              </Query>
              <T variant="heading" role="heading">
                {tx.earnings.detailTitle}
              </T>
              <Gap />
              {/* What has kept both from being read is said once. */}
              <Query query={{ ...bookings, isError: bookings.isError && !earnings.isError }}>
                {(all) => <PaidBookings bookings={all} rows={rows.count} />}
              </Query>
            </>
          )}
        </>
      ) : (
        <Loading />
      )}
    </Screen>
  );
}
