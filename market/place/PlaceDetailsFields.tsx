import { StyleSheet, View } from 'react-native';

import type { PlaceDetails } from '@/core/domain/placeDetails';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Input, T } from '@/shell/ui';

export interface PlaceDetailsFieldsProps {
  values: PlaceDetails;
  onChange: (changed: Partial<PlaceDetails>) => void;
  error?: string;
}

/** How to find the door once in the street. */
export function PlaceDetailsFields({ values, onChange, error }: PlaceDetailsFieldsProps) {
  const { t } = useI18n();
  return (
    <View style={styles.block}>
      <T variant="caption">{t('place.detailsTitle')}</T>
      <View style={styles.row}>
        <View style={styles.half}>
          <Input
            label={t('place.floor')}
            placeholder={t('place.floorPh')}
            maxLength={20}
            value={values.floor}
            onChangeText={(floor) => onChange({ floor })}
          />
        </View>
        <View style={styles.half}>
          <Input
            label={t('place.door')}
            placeholder={t('place.doorPh')}
            maxLength={30}
            value={values.door}
            onChangeText={(door) => onChange({ door })}
          />
        </View>
      </View>
      <Input
        label={t('place.landmark')}
        placeholder={t('place.landmarkPh')}
        maxLength={200}
        value={values.landmark}
        onChangeText={(landmark) => onChange({ landmark })}
        error={error}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: spacing.sm, gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.md },
  half: { flex: 1 },
});
