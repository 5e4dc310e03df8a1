import { Notice } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from '../detail/BookingDetailContext';
import { ExtraForm } from './ExtraForm';
import { ExtraList } from './ExtraList';
import { MAX_EXTRAS } from './extraRules';

/** The extra work found during a job: proposed, answered, or still to propose. */
export function BookingExtras() {
  const { tx, money } = useProLang();
  const { status, extras } = useBookingDetail();
  const proposed = extras.find((extra) => extra.status === 'proposed');
  return (
    <>
      {extras.length > 0 && <ExtraList />}
      {proposed && <Notice text={tx.extraWaiting(money(proposed.amount_cents))} />}
      {status === 'in_progress' && !proposed && extras.length < MAX_EXTRAS && <ExtraForm />}
    </>
  );
}
