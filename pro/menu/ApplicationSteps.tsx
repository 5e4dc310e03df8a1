import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { AccountTexts } from '@/pro/texts';
import { makeStyles } from '@/shell/theme';
import { Icon, T } from '@/shell/ui';

export interface ApplicationStepsProps {
  text: AccountTexts;
  /** From 0. */
  current: number;
}

export function ApplicationSteps({ text, current }: ApplicationStepsProps) {
  const styles = useStyles();
  return (
    <View role="list" aria-label={text.title} style={styles.steps}>
      {text.steps.map((name, step) => {
        const isCurrent = step === current;
        const isReached = step <= current;
        return (
          <View
            key={name}
            role="listitem"
            accessible
            accessibilityState={{ selected: isCurrent }}
            style={styles.step}
          >
            <View style={[styles.marker, isReached && styles.reached]}>
              {step < current ? (
                <Icon name="checkmark" size={16} color="textOnAccent" />
              ) : (
                <T variant="caption" color={isReached ? 'textOnAccent' : 'textMuted'}>
                  {step + 1}
                </T>
              )}
            </View>
            <T
              variant={isCurrent ? 'bodyStrong' : 'body'}
              color={step > current ? 'textMuted' : 'text'}
              style={styles.name}
            >
              {name}
            </T>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  steps: { gap: spacing.md },
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  marker: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: 14,
  },
  reached: { borderColor: colors.accent, backgroundColor: colors.accent },
  name: { flex: 1 },
}));
