import { api } from '@/core/api/backend';
import { Button } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { rejectReason } from '../list/rejectReason';
import { useBookingDetail } from './BookingDetailContext';
import { Form, FormField } from './Form';

export function RejectForm() {
  const { tx } = useProLang();
  const { booking, drafts, edit, busy, act } = useBookingDetail();
  const reject = () => api.pro.respond(booking.id, false, rejectReason(drafts.reason));
  return (
    <Form outline name="reject" label={tx.reject}>
      <FormField
        multiline
        maxLength={500}
        label={tx.reasonOptional}
        value={drafts.reason}
        onChangeText={(reason) => edit({ reason })}
      />
      <Button
        variant="danger"
        title={tx.confirmReject}
        loading={busy === 'reject'}
        onPress={() => void act('reject', reject)}
      />
    </Form>
  );
}
