import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Badge, StatusBadge, T } from '@/shell/ui';

import type { TripView } from './TripView';

export function TripHead({ view: { step, professional } }: { view: TripView }) {
  return (
    <View style={styles.head}>
      <Step step={step} />
      {professional ? <T color="textMuted">{professional}</T> : null}
    </View>
  );
}

function Step({ step }: Pick<TripView, 'step'>) {
  const { t } = useI18n();
  const heading = (text: string) => (
    <T variant="title" role="heading" aria-level={1}>
      {text}
    </T>
  );
  if (step === 'pending' || step === 'unconfirmed') {
    return (
      <>
        <StatusBadge status={step} />
        {heading(t(`booking.status.${step}`))}
      </>
    );
  }
  if (step === 'cancelled') {
    return (
      <>
        <Badge icon="navigate" label={t('trip.steps2.cancelled')} />
        {heading(t('trip.cancelledHead'))}
      </>
    );
  }
  return (
    <>
      <Badge
        tone="success"
        icon={step === 'arrived' ? 'checkmark-circle' : 'navigate'}
        label={t(`trip.steps.${step}`)}
      />
      {heading(t(`trip.head.${step}`))}
    </>
  );
}

const styles = StyleSheet.create({ head: { gap: spacing.sm } });
