import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { Loading, Notice, Query, Screen } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { useProBookings } from '@/pro/kit';
import { useParameters } from '@/shell/root/useParameters';
import { useProLang } from '../useProLang';
import { Detail } from './Detail';

export interface ProBookingDetailScreenProps {
  /** By default that of the route. */
  bookingId?: string;
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
}

/** One booking as its professional sees it, with everything that can be done about it. */
export function ProBookingDetailScreen({ bookingId, go }: ProBookingDetailScreenProps) {
  const { tx } = useProLang();
  const { id } = useParameters<{ id?: string }>();
  const scroll = useRef<ScrollView>(null);
  const bookings = useProBookings({ live: true });

  return (
    <Screen scrollRef={scroll} {...usePullToRefresh(bookings.refetch)}>
      <Query query={bookings}>
        {(all) => {
          const booking = all.find((row) => row.id === (bookingId ?? id));
          if (booking) return <Detail key={booking.id} b={booking} go={go} scrollRef={scroll} />;
          // An older list may not hold a booking that has just been made.
          if (bookings.isFetching && !bookings.isFetchedAfterMount) return <Loading />;
          return bookings.isError ? null : <Notice tone="warning" text={tx.notFound} />;
        }}
      </Query>
    </Screen>
  );
}
