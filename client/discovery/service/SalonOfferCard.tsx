import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { FactLine } from '@/client/discovery/catalogue/FactLine';
import { spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { oneDecimal } from '@/shell/theme';
import { Button, Card, T } from '@/shell/ui';

import { distanceText } from './distanceText';
import { useZoneName } from '@/market/catalogue/useZoneName';
import { openDirections } from '@/market/place/openDirections';
import type { SalonAtDistance } from './salonsByDistance';
import { useStartBooking } from '@/market/bookings/useStartBooking';

export interface SalonOfferCardProps extends SalonAtDistance {
  serviceId: string;
  need?: string;
}

export function SalonOfferCard({ salon, point, metres, serviceId, need }: SalonOfferCardProps) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const zoneName = useZoneName();
  const startBooking = useStartBooking();

  const book = () =>
    startBooking({ offerId: salon.professional_service_id, serviceId, mode: 'salon', need });
  const openProfile = () =>
    router.push({ pathname: '/professional/[id]', params: { id: salon.professional_id } });

  return (
    <Card>
      <View style={styles.top}>
        <View style={styles.fill}>
          <T variant="bodyStrong">{salon.display_name}</T>
          <T variant="small" color="textMuted">
            {[salon.address_line1, salon.zone_name && zoneName(salon.zone_name)]
              .filter(Boolean)
              .join(' · ')}
          </T>
        </View>
        <T variant="bodyStrong">{formatMoney(salon.price_cents, locale)}</T>
      </View>
      <View style={styles.metas}>
        {metres !== null && (
          <FactLine
            icon="location-outline"
            text={`${distanceText(metres, t, locale)} - ${t('discovery.straightLine')}`}
          />
        )}
        <FactLine
          icon="star"
          text={
            salon.rating_count > 0
              ? `${oneDecimal(salon.rating_avg, locale)} · ${t('salon.reviews', { n: salon.rating_count })}`
              : t('salon.newPlace')
          }
        />
      </View>
      <View style={styles.actions}>
        <Button title={t('salon.book')} onPress={book} style={styles.action} />
        {point && (
          <Button
            variant="secondary"
            icon="navigate-outline"
            title={t('salon.directions')}
            onPress={() => openDirections(point)}
            style={styles.action}
          />
        )}
      </View>
      <Button variant="ghost" title={t('salon.profile')} onPress={openProfile} />
    </Card>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md },
  fill: { flex: 1 },
  metas: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md, rowGap: 2 },
  actions: { flexDirection: 'row', gap: spacing.sm },
  action: { flex: 1, paddingHorizontal: spacing.sm },
});
