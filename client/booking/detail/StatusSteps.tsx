import type { BookingStatus } from '@/core/domain/types';
import type { TextKey } from '@/core/i18n/dictionaries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { StepList, type StepState } from '@/shell/ui/StepList';

const STEPS = [
  'chat.chipPending',
  'chat.chipAccepted',
  'v4.stepDay',
  'chat.chipCompleted',
] as const;

/** Past the last step, all of them are done. */
const STATUS_STEP_INDEX = { pending: 0, accepted: 1, in_progress: 2, completed: STEPS.length };

const FAILED_STEP = { rejected: 'chat.chipRejected', expired: 'chat.chipExpired' } as const;

type SteppedStatus = keyof typeof STATUS_STEP_INDEX | keyof typeof FAILED_STEP;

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
  return (
    <StepList
      steps={stepsOf(status).map(({ key, state }) => ({
        label: t(key),
        state,
        note: state === 'now' || state === 'failed' ? note : undefined,
      }))}
    />
  );
}
