/*
 * Draws a two-part progress bar above the step's heading. The first part is always filled and the
 * second only at step 2, while screen readers get the same progress as a value between 1 and 2.
 */
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Hero } from '@/shell/ui';

export interface StepIntroProps {
  /**
   * Limited to the two steps the bar can draw; a third would need another part and a higher
   * `aria-valuemax`.
   */
  step: 1 | 2;
  eyebrow: string;
  title: string;
}

/** How far the client is, and what this step is about. */
export function StepIntro({ step, eyebrow, title }: StepIntroProps) {
  const { t } = useI18n();
  const styles = useStyles();
  return (
    <>
      <View
        role="progressbar"
        aria-label={t('v4.step', { n: step })}
        aria-valuemin={1}
        aria-valuemax={2}
        aria-valuenow={step}
        style={styles.bar}
      >
        <View style={[styles.part, styles.done]} />
        <View style={[styles.part, step === 2 && styles.done]} />
      </View>
      <Hero eyebrow={eyebrow} title={title} />
    </>
  );
}

/**
 * Both parts have `flex: 1` and so equal widths.
 */
const useStyles = makeStyles((colors) => ({
  bar: { flexDirection: 'row', gap: 6, marginBottom: spacing.sm },
  part: { flex: 1, height: 4, borderRadius: 2, backgroundColor: colors.border },
  done: { backgroundColor: colors.accent },
}));
