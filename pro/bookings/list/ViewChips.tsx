import { ScrollView, StyleSheet } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Chip } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { VIEWS, type RequestView } from './requestViews';

export interface ViewChipsProps {
  view: RequestView;
  onChange: (view: RequestView) => void;
  pendingCount: number;
}

export function ViewChips({ view, onChange, pendingCount }: ViewChipsProps) {
  const { tx } = useProLang();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label={tx.viewsLabel}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {VIEWS.map((choice, index) => (
        <Chip
          key={choice}
          radio
          selected={choice === view}
          label={
            (tx.views[index] ?? '') + (choice === '' && pendingCount ? ` · ${pendingCount}` : '')
          }
          onPress={() => onChange(choice)}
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
