import { StyleSheet, View } from 'react-native';

import type { OfferSummary } from '@/core/api/records';
import type { Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText, unitName } from '@/core/i18n/localizedContent';
import { T } from '@/shell/ui';

import { serviceUnit } from '@/market/catalogue/serviceUnit';

export interface PriceLinesProps {
  service: Service;
  /** Absent while no professional offers the service. */
  summary: Pick<OfferSummary, 'min_price_cents'> | null | undefined;
  zoneSelected: boolean;
  salon: boolean;
}

export function PriceLines({ service, summary, zoneSelected }: PriceLinesProps) {
  const { t, locale } = useI18n();
  if (!summary) {
    return (
      <T variant="small" color="textMuted">
        {t(zoneSelected ? 'card.noOfferZone' : 'card.noOffer')}
      </T>
    );
  }

  const unit = serviceUnit(service);
  const hasOnePrice = service.min_price_cents === service.max_price_cents;
  return (
    <View style={styles.lines}>
      <View style={styles.price}>
        {!hasOnePrice && (
          <T variant="small" color="textMuted">
            {t('v4.from')}
          </T>
        )}
        <T variant="display" style={styles.amount}>
          {formatMoney(summary.min_price_cents, locale)}
        </T>
        {unit && (
          <T variant="small" color="textMuted">
            {t('card.perUnit', { unit: unitName(unit, locale) })}
          </T>
        )}
      </View>
      {unit && service.min_quantity > 1 && (
        <T variant="small" color="textMuted">
          {t('card.minimum', {
            quantity: quantityText(unit, service.min_quantity, locale),
            price: formatMoney(summary.min_price_cents * service.min_quantity, locale),
          })}
        </T>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { flexShrink: 1 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  amount: { fontSize: 25, lineHeight: 30, letterSpacing: -0.7 },
});
