import { StyleSheet, View } from 'react-native';

import type { OfferListing } from '@/core/api/records';
import type { Service, Zone } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText, unitName } from '@/core/i18n/localizedContent';
import { Avatar, Badge, Card, DemoBadge, T } from '@/shell/ui';

import { Rating } from '../listings/Rating';
import { serviceUnit } from '@/market/catalogue/serviceUnit';

export interface OfferCardProps {
  offer: OfferListing;
  service: Service;
  /** The client's zone; without it the travel fee, and so the total, is unknown. */
  zone: Zone | null;
  onChoose: () => void;
}

/** What one professional asks for a service. */
export function OfferCard({ offer, service, zone, onChoose }: OfferCardProps) {
  const { t, locale } = useI18n();
  const { professional, price_cents } = offer;
  const unit = serviceUnit(service);
  const name = professional.display_name;

  return (
    <Card accessibilityLabel={`${t('service.choose')} ${name}`} onPress={onChoose}>
      <View style={styles.top}>
        <Avatar name={name} photo={professional.avatar_path} />
        <View style={styles.name}>
          <T variant="bodyStrong">{name}</T>
          <Rating avg={professional.rating_avg} count={professional.rating_count} />
        </View>
        <View style={styles.price}>
          <T variant="bodyStrong">{formatMoney(price_cents, locale)}</T>
          {unit && (
            <T variant="small" color="textMuted">
              {t('card.perUnit', { unit: unitName(unit, locale) })}
            </T>
          )}
        </View>
      </View>
      {zone && <Total priceCents={price_cents} service={service} zone={zone} />}
      <View style={styles.badges}>
        <Badge tone="success" icon="shield-checkmark-outline" label={t('pro.verified')} />
        {professional.is_demo && <DemoBadge />}
      </View>
    </Card>
  );
}

interface TotalProps {
  priceCents: number;
  service: Service;
  zone: Zone;
}

function Total({ priceCents, service, zone }: TotalProps) {
  const { t, locale } = useI18n();
  const unit = serviceUnit(service);
  const quantity = service.pricing_type === 'per_unit' ? service.min_quantity : 1;
  const travelCents = service.travel_fee_cents + zone.travel_fee_cents;
  const total = formatMoney(priceCents * quantity + travelCents, locale);
  return (
    <View>
      <T variant="bodyStrong">
        {unit && quantity > 1
          ? t('card.totalFor', { quantity: quantityText(unit, quantity, locale), total })
          : t('card.total', { total })}
      </T>
      {travelCents !== 0 && (
        <T variant="small" color="textMuted">
          {t('card.totalTravel', { amount: formatMoney(travelCents, locale) })}
        </T>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, gap: 2 },
  price: { alignItems: 'flex-end' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
