import type { ProBookingView } from '@/core/api/records';
import type { BookingStatus } from '@/core/domain/types';
import type { ProBookingAction } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import { answerMove } from '../answerMove';
import type { RunProAction } from '../useProAction';
import { useProLang } from '../useProLang';
import { SideBySide, sideStyle } from '../detail/SideBySide';
import { Box } from './Box';

export interface RescheduleBoxProps {
  b: Pick<ProBookingView, 'id' | 'scheduled_start' | 'requested_start'>;
  /** The booking's effective status. */
  s: BookingStatus;
  busy: ProBookingAction | null;
  act: RunProAction;
  /** No filled button: the screen has a main action of its own. */
  quiet?: boolean;
}

/** The other time that a client asks for. Nothing, while none awaits an answer. */
export function RescheduleBox({ b, s, busy, act, quiet }: RescheduleBoxProps) {
  const { tx, when } = useProLang();
  if (!b.requested_start || (s !== 'pending' && s !== 'accepted')) return null;

  return (
    <Box tone="warning">
      <T variant="bodyStrong">{tx.rescheduleTitle}</T>
      <T variant="small">{tx.rescheduleLine(when(b.scheduled_start), when(b.requested_start))}</T>
      <SideBySide>
        <Button
          variant={quiet ? 'danger' : 'primary'}
          title={tx.rescheduleAccept}
          loading={busy === 'rescheduleAccept'}
          onPress={() => void act('rescheduleAccept', () => answerMove(b, true))}
          style={sideStyle}
        />
        <Button
          variant={quiet ? 'danger' : 'secondary'}
          title={tx.rescheduleKeep}
          loading={busy === 'rescheduleKeep'}
          onPress={() => void act('rescheduleKeep', () => answerMove(b, false))}
          style={sideStyle}
        />
      </SideBySide>
    </Box>
  );
}
