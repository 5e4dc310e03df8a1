import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Choices, type ChoicesProps } from '@/pro/kit';
import { T } from '@/shell/ui';

export interface ChoiceFieldProps<Value> extends ChoicesProps<Value> {
  /** Belongs to the field above, whose label stands there already. */
  isShortcut?: boolean;
}

/** One of a few, among the fields of a form. */
export function ChoiceField<Value extends string | number | null>({
  isShortcut = false,
  ...choices
}: ChoiceFieldProps<Value>) {
  return (
    <View style={styles.field}>
      {/* The choices say it too. */}
      {!isShortcut && (
        <T variant="caption" aria-hidden>
          {choices.label}
        </T>
      )}
      <Choices {...choices} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: spacing.sm, marginBottom: spacing.lg } });
