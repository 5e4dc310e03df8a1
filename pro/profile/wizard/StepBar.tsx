import { View } from 'react-native';

import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Press } from '@/shell/ui';
import { pressedState } from '@/shell/ui/browserControls';

import type { Step, StepsDone } from './applicationSteps';

export interface StepBarProps {
  names: readonly string[];
  current: Step;
  done: StepsDone;
  onStep: (step: Step) => void;
}

/** How far the application is; each part leads to its step. */
export function StepBar({ names, current, done, onStep }: StepBarProps) {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      {([1, 2, 3] as const).map((step) => (
        <Press
          key={step}
          role="button"
          aria-label={`${step}. ${names[step - 1]}`}
          {...pressedState(step === current)}
          onPress={() => onStep(step)}
          style={styles.part}
        >
          <View style={[styles.line, (step <= current || done[step - 1]) && styles.reached]} />
        </Press>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { flexDirection: 'row', gap: spacing.sm },
  part: { flex: 1, minHeight: minTouchTarget, justifyContent: 'center' },
  line: { height: 6, borderRadius: radius.pill, backgroundColor: colors.border },
  reached: { backgroundColor: colors.accent },
}));
