import { api } from '@/core/api/backend';
import { Button } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { Form, FormField } from './Form';

export function CancelForm() {
  const { tx } = useProLang();
  const { booking, drafts, edit, busy, act } = useBookingDetail();
  const reason = drafts.reason.trim();
  return (
    <Form danger name="cancel" label={tx.cancel}>
      <FormField
        multiline
        maxLength={500}
        label={tx.reasonRequired}
        value={drafts.reason}
        onChangeText={(text) => edit({ reason: text })}
      />
      <Button
        variant="danger"
        title={tx.confirmCancel}
        disabled={reason === ''}
        disabledReason
        loading={busy === 'cancel'}
        onPress={() => void act('cancel', () => api.pro.cancel(booking.id, reason))}
      />
    </Form>
  );
}
