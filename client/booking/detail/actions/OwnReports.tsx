import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { bookingQueries } from '@/client/booking/bookingQueries';
import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Section, T } from '@/shell/ui';

/** What the client reported about this booking, and how far it was handled. */
export function OwnReports() {
  const { t } = useI18n();
  const { booking } = useBookingDetail();
  const { data: reports = [] } = useQuery(bookingQueries.reports(booking.id));
  if (reports.length === 0) return null;
  return (
    <Section title={t('safety.yourReports')}>
      <Card>
        {reports.map(({ id, category, status, reference }) => (
          <View key={id}>
            <T variant="small" color="textMuted">
              {t(`safety.reasons.${category}`)}
            </T>
            <T variant="bodyStrong">{`${t(`safety.reportStatus.${status}`)} · ${reference}`}</T>
          </View>
        ))}
      </Card>
    </Section>
  );
}
