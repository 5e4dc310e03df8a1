import { useRouter } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty } from '@/shell/ui';

/** For a booking that is gone, or somebody else's. */
export function BookingMissing() {
  const { t } = useI18n();
  const router = useRouter();
  return (
    <Empty
      icon="calendar-outline"
      title={t('booking.notFound')}
      action={
        <Button
          variant="secondary"
          title={t('v4.myAppointments')}
          onPress={() => router.replace('/(tabs)/bookings')}
        />
      }
    />
  );
}
