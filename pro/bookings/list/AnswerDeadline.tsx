import type { ProBookingView } from '@/core/api/records';
import { HOUR_MS, toMs } from '@/core/domain/instants';
import { Badge } from '@/shell/ui';

import { useProLang } from '../useProLang';

const SOON_MS = 6 * HOUR_MS;

export interface AnswerDeadlineProps {
  expiresAt: ProBookingView['expires_at'];
  now: number;
}

export function AnswerDeadline({ expiresAt, now }: AnswerDeadlineProps) {
  const { tx, when, timeLeft } = useProLang();
  const left = timeLeft(expiresAt, now);
  const by = when(expiresAt);
  if (left === null) return <Badge icon="hourglass-outline" label={`${tx.replyBefore} ${by}`} />;
  return (
    <Badge
      icon="hourglass-outline"
      tone={toMs(expiresAt) - now < SOON_MS ? 'danger' : 'warning'}
      label={tx.deadline(left, by)}
    />
  );
}
