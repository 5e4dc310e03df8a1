import { StyleSheet, View } from 'react-native';

import type { LocationMode } from '@/market/place/locationMode';
import { LocationModeChip } from '@/market/place/LocationModeChip';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice } from '@/shell/ui';

import type { ProfileOffers } from './profileOffers';

export interface PlaceChoiceProps {
  offers: ProfileOffers;
  /** Whether the client looks for someone who comes to them. */
  wantsHome: boolean;
  onChange: (mode: LocationMode) => void;
}

/** Where the appointment can take place, if that needs a word or a choice. */
export function PlaceChoice({ offers, wantsHome, onChange }: PlaceChoiceProps) {
  const { t } = useI18n();
  if (!offers.hasSalon || (!offers.hasHome && !wantsHome)) return null;
  return (
    <View style={styles.place}>
      {offers.hasHome ? (
        <LocationModeChip value={offers.mode} onChange={onChange} />
      ) : (
        <Notice tone="neutral" icon="storefront-outline" text={t('salon.onlyOnSite')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginTop: spacing.lg } });
