import { useMutation } from '@tanstack/react-query';

import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { api } from '@/core/api/backend';
import { canReconfirm } from '@/core/domain/bookingRules';
import { reliabilityText } from '@/core/domain/reliabilityText';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, T } from '@/shell/ui';

/** On the eve, the client can say that they will be there. */
export function Reconfirmation() {
  const { locale } = useI18n();
  const texts = reliabilityText(locale);
  const { booking, now, succeed, fail } = useBookingDetail();
  const reconfirm = useMutation({
    meta: { about: () => texts.title },
    mutationFn: () => api.customer.reconfirmBooking(booking.id),
    onSuccess: () => succeed(texts.done),
    onError: fail,
  });
  if (!canReconfirm(booking, now)) return null;

  const isDone = Boolean(booking.customer_reconfirmed_at);
  return (
    <Card>
      <T variant="heading" role="heading">
        {texts.title}
      </T>
      <T>{isDone ? texts.done : texts.help}</T>
      {!isDone && (
        <Button
          title={texts.action}
          loading={reconfirm.isPending}
          onPress={() => reconfirm.mutate()}
        />
      )}
    </Card>
  );
}
