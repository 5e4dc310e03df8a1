import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { View } from 'react-native';

import { nameAndDuration } from '@/client/booking/nameAndDuration';
import { shortDateTime } from '@/market/bookings/bookingDates';
import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import type { BookingBundle } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Badge, Button, SummaryCard, T } from '@/shell/ui';

/** The request in short, and the way to the professional. */
export function SentRequest({ booking, professional }: BookingBundle) {
  const { t, locale } = useI18n();
  const styles = useStyles();
  const router = useRouter();
  const names = useCatalogNames();
  const { data: services } = useQuery(catalogueQueries.services());
  const { data: categories } = useQuery(catalogueQueries.categories());
  const service = services?.find(({ id }) => id === booking.service_id);
  const icon = categories?.find(({ id }) => id === service?.category_id)?.icon;

  const summary = {
    title: names.service(booking.service_id, booking.service_name),
    subtitle: nameAndDuration(professional?.display_name ?? '', booking.duration_minutes, locale),
    price: formatMoney(booking.total_cents, locale),
  };
  return (
    <View style={styles.request}>
      {icon ? (
        <SummaryCard catalog icon={icon} {...summary} />
      ) : (
        <SummaryCard icon="calendar-outline" {...summary} />
      )}
      <View style={styles.state}>
        <Badge tone="success" icon="time-outline" label={t('v4.awaitingReply')} />
        <T variant="bodyStrong">{shortDateTime(booking.scheduled_start, locale)}</T>
      </View>
      <Button
        variant="secondary"
        icon="chatbubble-outline"
        title={t('v4.writePro')}
        onPress={() =>
          router.push({ pathname: '/booking/messages/[id]', params: { id: booking.id } })
        }
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  request: { gap: spacing.lg },
  state: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 20,
  },
}));
