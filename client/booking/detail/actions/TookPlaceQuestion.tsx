import { useMutation, useQueryClient } from '@tanstack/react-query';

import { bookingQueries } from '@/client/booking/bookingQueries';
import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { api } from '@/core/api/backend';
import type { BookingClosure } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { closureText, type ClosureTexts } from '@/core/i18n/closureTexts';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Notice, T } from '@/shell/ui';

/** Did the service take place? The server decides when it asks. */
export function TookPlaceQuestion() {
  const { locale } = useI18n();
  const texts = closureText(locale);
  const { closure } = useBookingDetail();
  const answer = useAnswer();
  if (!closure) return null;
  if (closure.my_answer !== null) {
    return <Notice tone="neutral" text={answerText(texts, closure)} />;
  }
  if (!closure.can_answer) return null;

  const sending = answer.isPending ? answer.variables : undefined;
  const send = (tookPlace: boolean) => {
    if (sending === undefined) answer.mutate(tookPlace);
  };
  return (
    <Card>
      <T variant="heading" role="heading">
        {texts.ask}
      </T>
      <T variant="small" color="textMuted">
        {texts.help}
      </T>
      <Button title={texts.yes} loading={sending === true} onPress={() => send(true)} />
      <Button
        variant="secondary"
        title={texts.no}
        loading={sending === false}
        onPress={() => send(false)}
      />
    </Card>
  );
}

const answerText = (texts: ClosureTexts, { disputed, my_answer }: BookingClosure): string =>
  disputed && my_answer === false ? texts.disputed : texts.thanks;

function useAnswer() {
  const { locale } = useI18n();
  const queryClient = useQueryClient();
  const { booking, succeed, fail } = useBookingDetail();
  return useMutation({
    meta: { about: () => closureText(locale).ask },
    mutationFn: async (tookPlace: boolean) => {
      const closure = await api.answerHappened(booking.id, tookPlace);
      const { queryKey } = bookingQueries.closure(booking.id);
      // An older answer still on its way would bring the question back.
      await queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData(queryKey, closure);
      if (closure.my_answer !== tookPlace) throw new ApiError('INVALID_TRANSITION');
      return closure;
    },
    onSuccess: (closure) => succeed(answerText(closureText(locale), closure)),
    onError: fail,
  });
}
