import { ScrollView, StyleSheet } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Chip } from '@/shell/ui';

import type { ListingSort } from './sortListing';

export interface SortChipsProps {
  value: ListingSort;
  onChange: (sort: ListingSort) => void;
}

const sorts = [
  ['best', 'v4.sortBest'],
  ['price', 'v4.sortPrice'],
  ['rating', 'v4.sortRating'],
] as const;

export function SortChips({ value, onChange }: SortChipsProps) {
  const { t } = useI18n();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label={t('v4.sortBy')}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {sorts.map(([sort, label]) => (
        <Chip
          key={sort}
          radio
          selected={sort === value}
          label={t(label)}
          onPress={() => onChange(sort)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // To the edges of the screen, and high enough for the mark on the selected chip.
  strip: { flexGrow: 0, marginHorizontal: -spacing.lg, marginVertical: -spacing.sm },
  chips: { gap: spacing.sm, paddingHorizontal: spacing.lg, paddingVertical: spacing.sm },
});
