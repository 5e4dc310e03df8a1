import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, T } from '@/shell/ui';

const steps = ['visit.step1', 'visit.step2', 'visit.step3', 'visit.step4'] as const;

/** How a technical visit goes. */
export function VisitSteps() {
  const { t } = useI18n();
  return (
    <Card>
      <T variant="bodyStrong">{t('visit.stepsTitle')}</T>
      {steps.map((step, index) => (
        <View key={step} style={styles.step}>
          <T variant="bodyStrong" color="accent">
            {`${index + 1}.`}
          </T>
          <T style={styles.text}>{t(step)}</T>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  text: { flex: 1 },
});
