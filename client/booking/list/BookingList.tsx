import { useState } from 'react';
import { View } from 'react-native';

import type { BookingSegment } from '@/client/booking/bookingQueries';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { ListScreen, Query, Segmented } from '@/shell/ui';

import { BookingCard } from './BookingCard';
import { BookingListEnd } from './BookingListEnd';
import { NoBookings } from './NoBookings';
import { RateBanner } from './RateBanner';
import { useBookingPages } from './useBookingPages';

export function BookingList() {
  const { t } = useI18n();
  const [segment, setSegment] = useState<BookingSegment>('upcoming');
  const { pages, rows } = useBookingPages(segment);

  const loadMore = () => {
    // After a failure the client decides, at the end of the list.
    if (pages.hasNextPage && !pages.isFetchingNextPage && !pages.isFetchNextPageError) {
      void pages.fetchNextPage();
    }
  };

  return (
    <ListScreen
      // Keyed: the other segment starts at its top.
      key={segment}
      rows={rows}
      keyOf={({ id }) => id}
      renderRow={(booking) => <BookingCard booking={booking} />}
      footer={<BookingListEnd segment={segment} rows={rows} pages={pages} />}
      refetch={pages.refetch}
      onEndReached={loadMore}
    >
      <View style={{ gap: spacing.lg, marginBottom: spacing.lg }}>
        <Segmented
          label={t('booking.listTitle')}
          items={[
            { value: 'upcoming', label: t('v4.upcoming') },
            { value: 'past', label: t('v4.past') },
          ]}
          value={segment}
          onChange={setSegment}
        />
        {/* The end of the list shows a further page that failed. */}
        <Query query={{ ...pages, isError: pages.isError && !pages.isFetchNextPageError }}>
          {() => segment === 'past' && !pages.hasNextPage && <RateBanner rows={rows} />}
        </Query>
      </View>
      {pages.data && rows.length === 0 && <NoBookings segment={segment} />}
    </ListScreen>
  );
}
