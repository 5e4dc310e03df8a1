import { StyleSheet, View } from 'react-native';

import { serviceUnit } from '@/market/catalogue/serviceUnit';
import { useZones } from '@/market/catalogue/useZones';
import { PickRow } from '@/shell/ui/PickRow';
import type { OfferWithService } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { textStart } from '@/core/i18n/direction';
import { formatDuration, formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { unitName } from '@/core/i18n/localizedContent';
import { letterScale, roomForWords } from '@/shell/theme';
import { T } from '@/shell/ui';

import { offerTravelText } from './offerTravelText';

export interface ProfileOfferRowProps {
  offer: OfferWithService;
  atHome: boolean;
  selected: boolean;
  onPress: () => void;
}

export function ProfileOfferRow({ offer, atHome, selected, onPress }: ProfileOfferRowProps) {
  const { t, locale, rtl } = useI18n();
  const { zones, zone } = useZones();
  const { service } = offer;
  const unit = serviceUnit(service);
  const price = formatMoney(offer.price_cents, locale);
  const travel = atHome && zones.length > 0 ? offerTravelText(service, zone, zones, t, locale) : '';

  return (
    <PickRow
      label={[service.name, price, travel].filter(Boolean).join(', ')}
      selected={selected}
      onPress={onPress}
    >
      <View style={styles.words}>
        <View style={[styles.name, roomForWords()]}>
          <T variant="bodyStrong">{service.name}</T>
          <T variant="small" color="textMuted">
            {formatDuration(service.duration_minutes, locale)}
          </T>
        </View>
        <View style={[styles.price, { maxWidth: `${Math.min(100, 42 * letterScale())}%` }]}>
          <T variant="bodyStrong">{price}</T>
          {unit && (
            <T variant="small" color="textMuted">
              {t('card.perUnit', { unit: unitName(unit, locale) })}
            </T>
          )}
          {travel !== '' && (
            <T variant="caption" color="textMuted" style={{ textAlign: textStart(!rtl) }}>
              {travel}
            </T>
          )}
        </View>
      </View>
    </PickRow>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md },
  name: { flex: 1 },
  price: { alignItems: 'flex-end', marginStart: 'auto' },
});
