import { useState } from 'react';

import { SwitchRow, useLang } from '@/pro/kit';
import { Spoken } from '@/shell/ui';

import { hoursText } from './hoursText';
import { StepCard } from './StepCard';
import type { SaveStatus } from './useHoursEditor';

export interface AutoBoxProps {
  /** Read once. */
  initial: boolean;
  help: string;
  /** True when it was saved. */
  onSave: (auto: boolean) => Promise<boolean>;
}

/** Whether a client may move an appointment without asking. Saved at once. */
export function AutoBox({ initial, help, onSave }: AutoBoxProps) {
  const t = hoursText(useLang().lang);
  const [isAuto, setIsAuto] = useState(initial);
  const [status, setStatus] = useState<SaveStatus>('idle');

  const change = async (next: boolean) => {
    setIsAuto(next);
    setStatus('saving');
    const isSaved = await onSave(next);
    if (!isSaved) setIsAuto(!next);
    setStatus(isSaved ? 'saved' : 'failed');
  };

  return (
    <StepCard title={t.autoTitle} help={help}>
      <SwitchRow
        label={t.autoLabel}
        value={isAuto}
        disabled={status === 'saving'}
        onChange={(next) => void change(next)}
      />
      <Spoken variant="small" color="accent" text={status === 'saved' && t.autoSaved} />
      <Spoken variant="small" color="danger" text={status === 'failed' && t.autoFailed} />
    </StepCard>
  );
}
