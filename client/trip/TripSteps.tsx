import { TRIP_STEPS } from '@/core/domain/trips';
import { useI18n } from '@/core/i18n/I18nProvider';
import { StepList } from '@/shell/ui/StepList';

import type { TripView } from './TripView';

export function TripSteps({ step }: Pick<TripView, 'step'>) {
  const { t } = useI18n();
  const current = TRIP_STEPS.findIndex((each) => each === step);
  return (
    <StepList
      steps={TRIP_STEPS.map((each, index) => ({
        label: t(`trip.steps.${each}`),
        state: index < current ? 'done' : index === current ? 'now' : 'next',
      }))}
    />
  );
}
