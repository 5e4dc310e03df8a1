import { useMutation } from '@tanstack/react-query';

import { appointmentTime } from '@/client/booking/detail/appointmentTime';
import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { asAsked } from '@/core/api/asAsked';
import { api } from '@/core/api/backend';
import { toMs } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, T } from '@/shell/ui';

/** The new time that the client asked for, while the professional has not answered. */
export function MoveRequest() {
  const { t, locale } = useI18n();
  const { booking, status } = useBookingDetail();
  const withdrawal = useWithdrawal();
  if (!booking.requested_start || (status !== 'pending' && status !== 'accepted')) return null;
  return (
    <Card>
      <T variant="heading" role="heading">
        {t('reschedule.pendingTitle')}
      </T>
      <T>
        {t('reschedule.pendingBody', { date: appointmentTime(booking.requested_start, locale) })}
      </T>
      <Button
        variant="danger"
        title={t('reschedule.withdraw')}
        loading={withdrawal.isPending}
        onPress={() => withdrawal.mutate()}
      />
    </Card>
  );
}

function useWithdrawal() {
  const { t } = useI18n();
  const { booking, succeed, fail } = useBookingDetail();
  return useMutation({
    meta: { about: 'reschedule.withdraw' },
    mutationFn: async () =>
      asAsked(
        await api.customer.withdrawReschedule(booking.id),
        // The professional may have agreed a moment before.
        ({ scheduled_start }) => toMs(scheduled_start) === toMs(booking.scheduled_start),
      ),
    onSuccess: () => succeed(t('reschedule.withdrawn')),
    onError: fail,
  });
}
