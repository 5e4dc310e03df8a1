import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Input, T } from '@/shell/ui';

import type { AddressFormState } from './useAddressForm';

/** How to find the door once in the street. */
export function DetailsFields({ form }: { form: AddressFormState }) {
  const { t } = useI18n();
  const { values, change } = form;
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
            onChangeText={(floor) => change({ floor })}
          />
        </View>
        <View style={styles.half}>
          <Input
            label={t('place.door')}
            placeholder={t('place.doorPh')}
            maxLength={30}
            value={values.door}
            onChangeText={(door) => change({ door })}
          />
        </View>
      </View>
      <Input
        label={t('place.landmark')}
        placeholder={t('place.landmarkPh')}
        maxLength={200}
        value={values.landmark}
        onChangeText={(landmark) => change({ landmark })}
        error={form.errorOf('details')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: spacing.sm, gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.md },
  half: { flex: 1 },
});
