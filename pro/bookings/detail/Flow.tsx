import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import type { BookingStatus } from '@/core/domain/types';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import { useProLang } from '../useProLang';

export interface FlowProps {
  status: BookingStatus;
  /** The cash received has been declared. */
  declared: boolean;
}

const nextSteps: Partial<Record<BookingStatus, number>> = {
  accepted: 1,
  in_progress: 2,
  completed: 3,
};

/** The steps of a job: those done, the next one and the rest. */
export function Flow({ status, declared }: FlowProps) {
  const { tx } = useProLang();
  const styles = useStyles();
  const reached = nextSteps[status];
  if (reached === undefined) return null;
  const next = reached === 3 && declared ? 4 : reached;
  return (
    <View role="list" aria-label={tx.flowLabel} style={styles.steps}>
      {tx.flow.map((step, index) => {
        const isDone = index < next;
        const isNext = index === next;
        return (
          <View
            key={step}
            role="listitem"
            style={[styles.step, isDone && styles.done, isNext && styles.next]}
          >
            <T variant="caption" color={isDone ? 'accent' : isNext ? 'text' : 'textMuted'}>
              {isDone ? `✓ ${step}` : step}
            </T>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  steps: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  step: {
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
  },
  done: { borderColor: colors.accentSoft, backgroundColor: colors.accentSoft },
  next: { backgroundColor: colors.surface, borderColor: colors.accent },
}));
