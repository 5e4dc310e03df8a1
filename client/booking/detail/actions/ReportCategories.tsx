import { StyleSheet, View } from 'react-native';

import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import type { IncidentCategory } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Chip } from '@/shell/ui';

const BOOKING_REPORT_CATEGORIES: readonly IncidentCategory[] = [
  'inappropriate',
  'safety',
  'no_show',
  'not_as_agreed',
  'other',
];

export function ReportCategories() {
  const { t } = useI18n();
  const { drafts, editDrafts } = useBookingDetail();
  return (
    <View role="radiogroup" aria-label={t('safety.report')} style={styles.chips}>
      {BOOKING_REPORT_CATEGORIES.map((category) => (
        <Chip
          key={category}
          radio
          label={t(`safety.reasons.${category}`)}
          selected={category === drafts.reportCategory}
          onPress={() => editDrafts(() => ({ reportCategory: category }))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
