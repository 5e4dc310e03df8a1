import { useState } from 'react';
import { useQuery } from '@tanstack/react-query';

import { zonedDay } from '@/core/domain/brandTime';
import {
  FlashScreen,
  loyaltyLive,
  PageHeader,
  proQueries,
  useFlash,
  usePro,
  useProBookings,
  type ProScreenProps,
} from '@/pro/kit';
import { Query } from '@/shell/ui';
import { useClock } from '@/shell/ui/useClock';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { DayBreakdown } from './DayBreakdown';
import { DayChoice } from './DayChoice';
import { DayItems } from './DayItems';
import { DayTotals } from './DayTotals';
import { useMoneyChanged } from './useMoneyChanged';
import { useWalkIn } from './useWalkIn';
import { WalkInPanel } from './WalkInPanel';

/** What was collected on a day, with the app and without it. */
export function CashScreen({ go }: Pick<ProScreenProps, 'go'>) {
  const { tx } = usePro();
  const flash = useFlash();
  const today = useClock(zonedDay);
  // Null follows the present day over midnight.
  const [earlierDay, setEarlierDay] = useState<string | null>(null);
  const day = earlierDay ?? today;

  const summary = useQuery(proQueries.cash(day, day));
  const { data: bookings } = useProBookings();
  const items = summary.data?.items ?? [];
  const walkIn = useWalkIn(today, loyaltyLive(bookings, items), () => flash.ok(tx.cash.recorded));
  const pull = usePullToRefresh(useMoneyChanged());

  return (
    <FlashScreen {...pull} flash={flash}>
      <PageHeader title={tx.cash.title} subtitle={tx.cash.sub} />
      <DayChoice
        day={day}
        today={today}
        onChange={(chosen) => setEarlierDay(chosen === today ? null : chosen)}
      />
      <Query query={summary}>
        {(found) => (
          <>
            <DayTotals summary={found} go={go} />
            {day === today && <WalkInPanel form={walkIn} />}
            <DayItems items={found.items} flash={flash} />
            <DayBreakdown summary={found} />
          </>
        )}
      </Query>
    </FlashScreen>
  );
}
