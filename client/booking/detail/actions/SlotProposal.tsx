import { useMutation } from '@tanstack/react-query';

import { ensureHappened } from '@/client/booking/ensureHappened';
import { appointmentTime } from '@/client/booking/detail/appointmentTime';
import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { proposedStart } from '@/client/booking/detail/openProposals';
import { api } from '@/core/api/backend';
import { effectiveStatus, isActive } from '@/core/domain/bookingStatus';
import { useI18n } from '@/core/i18n/I18nProvider';

import { ProposalCard } from './ProposalCard';

/** The professional proposes another time. */
export function SlotProposal() {
  const { t, locale } = useI18n();
  const start = proposedStart(useBookingDetail());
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
    mutationFn: async (accept: boolean) => {
      const answer = await api.customer.respondSlotProposal(booking.id, accept);
      const stands = accept ? answer.status === 'accepted' : isActive(effectiveStatus(answer));
      ensureHappened(stands && !answer.proposed_start);
    },
    onSuccess: (_, accept) =>
      succeed(t(accept ? 'booking.proposalAccepted' : 'booking.proposalDeclined')),
    onError: fail,
  });
}
