/*
 * Shows the salon's name and address for a service the client travels to, with a hint below. It
 * offers no choice and changes nothing in the draft.
 */
import { StyleSheet, View } from 'react-native';

import type { SalonListing } from '@/core/api/records';
import { placeOf } from '@/core/domain/places';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Icon, Section, T } from '@/shell/ui';

export interface SalonPlaceProps {
  service: Service;
  salon: SalonListing;
}

/** Where the client goes. */
export function SalonPlace({ service, salon }: SalonPlaceProps) {
  const { t } = useI18n();
  // Decides only the hint; the name and address come from `salon` in each case.
  const type = placeOf(service);
  // Both place types that include the professional's own place share one hint, and other types get
  // the salon's.
  const isProPlace = type === 'pro' || type === 'pro_or_map';
  return (
    <Section title={t('salon.place')}>
      <Card style={styles.place}>
        <Icon name="storefront-outline" color="accent" />
        <View style={styles.texts}>
          <T variant="bodyStrong">{salon.display_name}</T>
          <T variant="small" color="textMuted">
            {[salon.address_line1, salon.address_details].filter(Boolean).join(' · ')}
          </T>
        </View>
      </Card>
      <T variant="small" color="textMuted">
        {t(isProPlace ? 'place.proPlaceHint' : 'salon.placeHint')}
      </T>
    </Section>
  );
}

/**
 * `texts` takes the width left by the icon, so long addresses wrap inside the card.
 */
const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
});
