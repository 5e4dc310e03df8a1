import { closureText } from '@/core/i18n/closureTexts';
import { Badge, Notice, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { ClientComing } from './ClientComing';
import { CompleteButton } from './CompleteButton';
import { DeclareButton } from './DeclareButton';
import { MoreActions } from './MoreActions';
import { RejectForm } from './RejectForm';
import { StartButton } from './StartButton';
import { TookPlaceAnswer, TookPlaceQuestion } from './TookPlace';
import { TripButton } from './TripButton';

/** The next step of the job in full, the others folded below it. */
export function Actions() {
  const { tx, locale, duration } = useProLang();
  const { booking, status, rules, closure, main, mainStyle, canStart } = useBookingDetail();
  const { payment } = booking;
  return (
    <>
      {status === 'pending' && <RejectForm />}
      {main === 'trip' && (
        <>
          <TripButton variant={mainStyle} />
          <T variant="small" color="textMuted">
            {tx.startHint(duration(rules.start_window_minutes))}
          </T>
        </>
      )}
      {main === 'start' && <StartButton variant={mainStyle} />}
      {main === 'happened' && canStart && <StartButton variant="danger" />}
      <ClientComing />
      {main === 'complete' && <CompleteButton />}
      {main === 'happened' && <TookPlaceQuestion />}
      {closure && <TookPlaceAnswer closure={closure} isAsked={main === 'happened'} />}
      {closure?.presence_confirmed_at && (
        <Badge tone="success" icon="checkmark-circle" label={closureText(locale).presence} />
      )}
      {main === 'declare' && payment && <DeclareButton amountCents={payment.amount_cents} />}
      <MoreActions />
      {main === 'declare' && <Notice tone="warning" text={tx.declareWarning} />}
    </>
  );
}
