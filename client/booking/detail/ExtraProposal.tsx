import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { BOOKING_LISTS_KEY, bookingQueries } from '@/client/booking/bookingQueries';
import { api } from '@/core/api/backend';
import type { BookingExtra } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quoted } from '@/core/i18n/punctuation';
import { isolate } from '@/shell/theme';
import { Button, Card, Divider, Gap, Notice, Row, T, useErrorMessage } from '@/shell/ui';
import { useUnhurried } from '@/shell/ui/useUnhurried';

import { ExtraPhotos } from './ExtraPhotos';

export interface ExtraProposalProps {
  bookingId: string;
  /** Without the supplement. */
  toPayCents: number;
  extra: BookingExtra;
}

export function ExtraProposal({ bookingId, toPayCents, extra }: ExtraProposalProps) {
  const { t, locale } = useI18n();
  const errorMessage = useErrorMessage();
  const [isRefusing, setRefusing] = useState(false);
  const answer = useAnswer(bookingId, extra.id);

  const money = (cents: number) => formatMoney(cents, locale);
  const total = money(toPayCents);

  return (
    <Card>
      <T variant="heading" role="heading">
        {t('extra.title')}
      </T>
      <T color="textMuted">{t('extra.intro')}</T>
      <T variant="bodyStrong">{quoted(isolate(maskContacts(extra.description)), locale)}</T>
      {extra.photo_paths.length > 0 && <ExtraPhotos extra={extra} />}
      <Divider />
      <Row label={t('extra.labour')} value={money(extra.labour_cents)} />
      {extra.parts_cents !== 0 && <Row label={t('extra.parts')} value={money(extra.parts_cents)} />}
      {extra.visit_deduction_cents !== 0 && (
        <Row label={t('extra.deduction')} value={`− ${money(extra.visit_deduction_cents)}`} />
      )}
      <Row strong label={t('extra.added')} value={`+ ${money(extra.amount_cents)}`} />
      <Row strong label={t('extra.newTotal')} value={money(toPayCents + extra.amount_cents)} />
      <Gap size="xs" />
      {answer.error && <Notice tone="danger" text={errorMessage(answer.error)} />}
      {isRefusing ? (
        <Refusal
          total={total}
          isSending={answer.isPending}
          refuse={() => answer.mutate(false)}
          goBack={() => setRefusing(false)}
        />
      ) : (
        <>
          <Button
            icon="checkmark"
            title={t('extra.accept', { amount: money(extra.amount_cents) })}
            loading={answer.isPending}
            onPress={() => answer.mutate(true)}
          />
          <Button
            variant="danger"
            title={t('extra.refuse')}
            disabled={answer.isPending}
            onPress={() => setRefusing(true)}
          />
          <T variant="small" color="textMuted">
            {t('extra.refuseNote', { total })}
          </T>
        </>
      )}
    </Card>
  );
}

interface RefusalProps {
  total: string;
  isSending: boolean;
  refuse: () => void;
  goBack: () => void;
}

/** Asks once more: what the professional found is then left undone. */
function Refusal({ total, isSending, refuse, goBack }: RefusalProps) {
  const { t } = useI18n();
  return (
    <>
      <Notice tone="warning" text={t('extra.confirmRefuseBody', { total })} />
      <Button
        variant="danger"
        title={t('extra.refuse')}
        loading={isSending}
        onPress={useUnhurried(refuse)}
      />
      <Button variant="ghost" title={t('common.back')} disabled={isSending} onPress={goBack} />
    </>
  );
}

function useAnswer(bookingId: string, extraId: string) {
  const queryClient = useQueryClient();
  return useMutation({
    meta: { about: 'extra.title' },
    mutationFn: (accept: boolean) => api.customer.respondExtra(extraId, accept),
    // After a failure too: the answer may have arrived all the same, and changed the total.
    onSettled: async (_, failure) => {
      // First, and awaited: a booking whose total already holds a supplement still on offer would
      // count it twice.
      const extras = { queryKey: bookingQueries.extras(bookingId).queryKey };
      // A failure is told after this, and can't wait for long.
      await (failure ? queryClient.invalidateQueries(extras) : queryClient.refetchQueries(extras));
      void queryClient.invalidateQueries({ queryKey: bookingQueries.detail(bookingId).queryKey });
      void queryClient.invalidateQueries({ queryKey: BOOKING_LISTS_KEY });
    },
  });
}
