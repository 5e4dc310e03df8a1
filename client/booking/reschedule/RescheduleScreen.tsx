import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';

import { bookingQueries } from '@/client/booking/bookingQueries';
import { BookingMissing } from '@/client/booking/detail/BookingMissing';
import { professionalQueries } from '@/market/catalogue/professionalQueries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Query, Screen } from '@/shell/ui';

import { MoveBooking } from './MoveBooking';

export function RescheduleScreen({ id }: { id: string }) {
  const { t } = useI18n();
  const read = useQuery(bookingQueries.detail(id));
  const booking = read.data?.booking;
  const professional = useQuery({
    ...professionalQueries.detail(booking?.professional_id ?? ''),
    enabled: booking !== undefined,
  });
  return (
    <>
      <Stack.Screen options={{ title: t('reschedule.title') }} />
      {booking && professional.data !== undefined ? (
        <MoveBooking
          booking={booking}
          page={professional.data}
          read={read.isError ? read : professional}
        />
      ) : (
        <Screen>
          <Query query={read}>
            {(found) =>
              found ? <Query query={professional}>{() => null}</Query> : <BookingMissing />
            }
          </Query>
        </Screen>
      )}
    </>
  );
}
