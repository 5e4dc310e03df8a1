import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { BookingStatus } from '@/core/domain/types';
import type { TextKey } from '@/core/i18n/dictionaries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, T } from '@/shell/ui';

const STEPS = [
  'chat.chipPending',
  'chat.chipAccepted',
  'v4.stepDay',
  'chat.chipCompleted',
] as const;

/** Past the last step, all of them are done. */
const STATUS_STEP_INDEX = { pending: 0, accepted: 1, in_progress: 2, completed: STEPS.length };

const FAILED_STEP = { rejected: 'chat.chipRejected', expired: 'chat.chipExpired' } as const;

type StepState = 'done' | 'now' | 'next' | 'failed';
type SteppedStatus = keyof typeof STATUS_STEP_INDEX | keyof typeof FAILED_STEP;

const stateWords = { done: 'v4.stepDone', now: 'v4.stepNow', next: 'v4.stepNext' } as const;

const hasFailed = (status: SteppedStatus): status is keyof typeof FAILED_STEP =>
  status in FAILED_STEP;

/** The other statuses have left the ordinary course. */
export const hasStatusSteps = (status: BookingStatus): status is SteppedStatus =>
  status in STATUS_STEP_INDEX || status in FAILED_STEP;

function stepsOf(status: SteppedStatus): { key: TextKey; state: StepState }[] {
  if (hasFailed(status)) {
    return [
      { key: STEPS[0], state: 'done' },
      { key: FAILED_STEP[status], state: 'failed' },
    ];
  }
  const current = STATUS_STEP_INDEX[status];
  return STEPS.map((key, index) => ({
    key,
    state: index < current ? 'done' : index === current ? 'now' : 'next',
  }));
}

export interface StatusStepsProps {
  status: SteppedStatus;
  /** Under the step where the booking stands. */
  note?: string;
}

export function StatusSteps({ status, note }: StatusStepsProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const steps = stepsOf(status);

  return (
    <View role="list">
      {steps.map(({ key, state }, index) => {
        const label = t(key);
        const ownNote = state === 'now' || state === 'failed' ? note : undefined;
        const spoken = [
          !hasFailed(status) && t('v4.stepOf', { n: index + 1, total: steps.length }),
          label,
          state !== 'failed' && t(stateWords[state]),
        ];
        return (
          <View
            key={key}
            accessible
            role="listitem"
            aria-label={spoken.filter(Boolean).join(', ') + (ownNote ? `. ${ownNote}` : '')}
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
              {ownNote ? (
                <T variant="small" color="textMuted">
                  {ownNote}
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
