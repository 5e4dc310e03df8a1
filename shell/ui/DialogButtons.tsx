import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { DialogButton } from '@/platform/types';
import { makeStyles } from '@/shell/theme';

import { Pressable } from './Pressable';
import { T } from './T';
import { usePressFeedback } from './usePressFeedback';

interface DialogButtonsProps {
  buttons: readonly DialogButton<unknown>[];
  onAnswer: (answer: unknown) => void;
}

export function DialogButtons({ buttons, onAnswer }: DialogButtonsProps) {
  const styles = useStyles();
  const feedback = usePressFeedback();
  return (
    <View style={[styles.buttons, buttons.length > 2 && styles.stacked]}>
      {buttons.map(({ label, answer, kind }, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={label}
          onPress={() => onAnswer(answer)}
          style={({ pressed }) => [
            styles.button,
            buttons.length <= 2 && styles.beside,
            kind === 'destructive' && styles.destructive,
            kind === undefined && styles.plain,
            feedback(pressed),
          ]}
        >
          <T
            variant="bodyStrong"
            center
            color={
              kind === 'destructive' ? 'textOnUrgent' : kind === 'cancel' ? 'text' : 'textOnButton'
            }
          >
            {label}
          </T>
        </Pressable>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.sm },
  stacked: { flexDirection: 'column', flexWrap: 'nowrap' },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    borderRadius: 16,
    backgroundColor: colors.surfaceMuted,
  },
  // Side by side while both fit, else one under the other.
  beside: { flexGrow: 1, flexShrink: 1, minWidth: 130 },
  plain: { backgroundColor: colors.button },
  destructive: { backgroundColor: colors.urgent },
}));
