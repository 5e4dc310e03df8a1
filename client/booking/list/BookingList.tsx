import { useState } from 'react';
import { FlatList, RefreshControl } from 'react-native';

import type { BookingSegment } from '@/client/booking/bookingQueries';
import { BookingCard } from './BookingCard';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles, useTheme } from '@/shell/theme';
import { READING_WIDTH } from '@/shell/theme/layoutMetrics';
import { Gap, Query, Segmented } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { BookingListEnd } from './BookingListEnd';
import { NoBookings } from './NoBookings';
import { RateBanner } from './RateBanner';
import { useBookingPages } from './useBookingPages';

export function BookingList() {
  const { t } = useI18n();
  const styles = useStyles();
  const { colors } = useTheme();
  const [segment, setSegment] = useState<BookingSegment>('upcoming');
  const { pages, rows } = useBookingPages(segment);
  const refresh = usePullToRefresh(pages.refetch);

  const loadMore = () => {
    // After a failure the client decides, at the end of the list.
    if (pages.hasNextPage && !pages.isFetchingNextPage && !pages.isFetchNextPageError) {
      void pages.fetchNextPage();
    }
  };

  return (
    <FlatList
      // Keyed: the other segment starts at its top.
      key={segment}
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <BookingCard booking={item} />}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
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
        </>
      }
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={pages.data && <NoBookings segment={segment} />}
      ListFooterComponent={<BookingListEnd segment={segment} rows={rows} pages={pages} />}
      refreshControl={
        <RefreshControl
          {...refresh}
          colors={[colors.accent]}
          tintColor={colors.accent}
          progressBackgroundColor={colors.surface}
        />
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      initialNumToRender={8}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

const useStyles = makeStyles(() => ({
  // As wide as other screens' columns, with room for the cards' shadows beside it.
  list: {
    width: '100%',
    maxWidth: READING_WIDTH + 2 * spacing.lg,
    alignSelf: 'center',
    padding: spacing.lg,
    paddingBottom: spacing.xxxl,
  },
  header: { gap: spacing.lg, marginBottom: spacing.lg },
}));
