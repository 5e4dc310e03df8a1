import { useRouter } from 'expo-router';

import type { BookingSegment } from '@/client/booking/bookingQueries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty } from '@/shell/ui';

export function NoBookings({ segment }: { segment: BookingSegment }) {
  const { t } = useI18n();
  const router = useRouter();
  const isUpcoming = segment === 'upcoming';
  return (
    <Empty
      icon="calendar-outline"
      title={t(isUpcoming ? 'booking.emptyUpcoming' : 'booking.emptyPast')}
      body={t(isUpcoming ? 'booking.emptyUpcomingBody' : 'booking.emptyPastBody')}
      action={
        <Button
          icon="search-outline"
          title={t('booking.emptyCta')}
          onPress={() => router.navigate('/(tabs)')}
        />
      }
    />
  );
}
