import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';

import { Icon } from './Icon';
import { T } from './T';

export type StepState = 'done' | 'now' | 'next' | 'failed';

const stateWords = { done: 'v4.stepDone', now: 'v4.stepNow', next: 'v4.stepNext' } as const;

export interface StepListProps {
  steps: readonly { label: string; state: StepState; note?: string }[];
}

/** Where something stands on its way, from the first step to the last. */
export function StepList({ steps }: StepListProps) {
  const { t } = useI18n();
  const styles = useStyles();
  // What has failed ends there: its steps are not counted.
  const isCounted = steps.every(({ state }) => state !== 'failed');

  return (
    <View role="list">
      {steps.map(({ label, state, note }, index) => {
        const spoken = [
          isCounted && t('v4.stepOf', { n: index + 1, total: steps.length }),
          label,
          state !== 'failed' && t(stateWords[state]),
        ];
        return (
          <View
            key={label}
            accessible
            role="listitem"
            aria-label={spoken.filter(Boolean).join(', ') + (note ? `. ${note}` : '')}
            style={styles.step}
          >
            <View style={styles.rail}>
              <View style={[styles.dot, styles[state]]}>
                {state === 'done' && <Icon name="checkmark" size={12} color="textOnButton" />}
                {state === 'failed' && <Icon name="close" size={12} color="textOnButton" />}
              </View>
              {index < steps.length - 1 && (
                <View style={[styles.line, state === 'done' && styles.lineDone]} />
              )}
            </View>
            <View style={styles.texts}>
              <T
                variant="bodyStrong"
                color={state === 'next' ? 'textMuted' : state === 'failed' ? 'danger' : 'text'}
              >
                {label}
              </T>
              {note ? (
                <T variant="small" color="textMuted">
                  {note}
                </T>
              ) : null}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  step: { flexDirection: 'row', gap: spacing.md },
  rail: { alignItems: 'center' },
  dot: {
    width: 20,
    height: 20,
    // Level with the label's letters.
    marginTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
  },
  done: { borderColor: colors.button, backgroundColor: colors.button },
  now: { borderColor: colors.button },
  next: { borderColor: colors.borderStrong },
  failed: { borderColor: colors.danger, backgroundColor: colors.danger },
  line: { flex: 1, width: 2, minHeight: 14, backgroundColor: colors.border },
  lineDone: { backgroundColor: colors.button },
  texts: { flex: 1, paddingBottom: spacing.sm },
}));
