import { useMutation } from '@tanstack/react-query';

import { appointmentTime } from '@/client/booking/detail/appointmentTime';
import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { inAnswerOrder, proposedStart } from '@/client/booking/detail/openProposals';
import { asAsked } from '@/core/api/asAsked';
import { api } from '@/core/api/backend';
import { effectiveStatus, isActive } from '@/core/domain/bookingStatus';
import { toMs } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';

import { ProposalCard } from './ProposalCard';

/** The professional proposes another time. */
export function SlotProposal() {
  const { t, locale } = useI18n();
  const detail = useBookingDetail();
  const start = proposedStart(detail);
  const answer = useSlotAnswer();
  if (start === null) return null;
  return (
    <ProposalCard
      title={t('booking.proposalTitle')}
      body={t('booking.proposalBody', { date: appointmentTime(start, locale) })}
      accept={t('booking.proposalAccept')}
      decline={t('booking.proposalDecline')}
      sending={answer.isPending ? answer.variables : undefined}
      onAnswer={answer.mutate}
    />
  );
}

function useSlotAnswer() {
  const { t } = useI18n();
  const { booking, succeed, fail } = useBookingDetail();
  return useMutation({
    ...inAnswerOrder(booking.id),
    mutationFn: async (accept: boolean) => {
      const answer = await api.customer.respondSlotProposal(booking.id, accept);
      const start = accept ? booking.proposed_start : booking.scheduled_start;
      return asAsked(
        answer,
        ({ scheduled_start }) =>
          isActive(effectiveStatus(answer)) && toMs(scheduled_start) === toMs(start),
      );
    },
    onSuccess: (_, accept) =>
      succeed(t(accept ? 'booking.proposalAccepted' : 'booking.proposalDeclined')),
    onError: fail,
  });
}
