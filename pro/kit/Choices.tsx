import { ScrollView, StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Chip } from '@/shell/ui';

interface Choice<Value> {
  value: Value;
  label: string;
}

export interface ChoicesProps<Value> {
  /** Read out, not shown. */
  label: string;
  choices: readonly Choice<Value>[];
  chosen: Value;
  onChange: (value: Value) => void;
  /** In one row that scrolls, instead of several. */
  inOneRow?: boolean;
}

/** One of a few. */
export function Choices<Value extends string | number | null>({
  label,
  choices,
  chosen,
  onChange,
  inOneRow = false,
}: ChoicesProps<Value>) {
  const chips = choices.map((choice) => (
    <Chip
      key={choice.value}
      radio
      label={choice.label}
      selected={choice.value === chosen}
      onPress={() => onChange(choice.value)}
    />
  ));
  if (!inOneRow) {
    return (
      <View role="radiogroup" aria-label={label} style={styles.rows}>
        {chips}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      aria-label={label}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {chips}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  // To the edges of the sheet, and high enough for the mark on the chosen chip.
  strip: { flexGrow: 0, marginHorizontal: -spacing.lg, marginVertical: -spacing.sm },
  row: { gap: spacing.sm, paddingHorizontal: spacing.lg, paddingVertical: spacing.sm },
});
