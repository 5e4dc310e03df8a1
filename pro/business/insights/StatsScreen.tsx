/*
 * Gathers the statistics on one page from three separate queries. The bookings come first: until
 * they are read, no panel is shown. The client and salon queries are passed on as states, so that
 * a failure in one of them stays in its own panel. The chosen period lives here because it selects
 * the salon query, while the panel only reports a change.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { PageHeader, proQueries, useLang, useProBookings, type ProScreenProps } from '@/pro/kit';
import { Query, Screen } from '@/shell/ui';
import { useNow } from '@/shell/ui/useNow';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { ActivityStats } from './ActivityStats';
import { ClientPanel } from './ClientPanel';
import { insightQueries } from './insightQueries';
import { insightsText } from './insightsText';
import { MemberPanel } from './MemberPanel';
import { MonthsPanel } from './MonthsPanel';
import { SalonPanel, type SalonPeriod } from './SalonPanel';
import { ServicesPanel } from './ServicesPanel';

/** How the professional's business goes. */
export function StatsScreen({ go }: Pick<ProScreenProps, 'go'>) {
  const t = insightsText(useLang().lang);
  const now = useNow();
  // Must be the first of the periods in `SalonPanel`, which hides itself on a failure of that one
  // only.
  const [period, setPeriod] = useState<SalonPeriod>(30);
  const bookings = useProBookings();
  const clients = useQuery(proQueries.clients());
  // The period is part of the query key, so a change reads other figures instead of overwriting
  // these.
  const salon = useQuery(insightQueries.salonStats(period));
  const pull = usePullToRefresh(() =>
    Promise.all([bookings.refetch(), clients.refetch(), salon.refetch()]),
  );

  return (
    <Screen {...pull}>
      <PageHeader title={t.statsTitle} subtitle={t.statsSub} />
      <Query query={bookings}>
        {(all) => (
          <>
            <ActivityStats bookings={all} now={now} />
            <MonthsPanel bookings={all} now={now} go={go} />
            <ServicesPanel bookings={all} />
            <MemberPanel bookings={all} now={now} />
            <SalonPanel stats={salon} period={period} onChange={setPeriod} />
            <ClientPanel clients={clients} now={now} go={go} />
          </>
        )}
      </Query>
    </Screen>
  );
}
