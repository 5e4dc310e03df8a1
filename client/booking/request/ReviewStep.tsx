/*
 * Shows the whole request for a last look and sends it. Two checks on the notes are added to the
 * request's own `canContinue`, and together they decide whether the send button is enabled. On a
 * press, `requestContent` turns the request into what `send` takes; if it returns null, an error
 * is put in the draft and appears in the footer. The child components edit through the same
 * `change`, so their edits come back through `request`.
 */
import { useMemo, useRef } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, FooterNote, Notice, Screen, Spoken } from '@/shell/ui';
import { useUnhurried } from '@/shell/ui/useUnhurried';

import type { RequestContent } from './createRequestIds';
import { lacksDescription, notesProblem } from './notesProblem';
import { Policies } from './Policies';
import { RefreshFailures } from './RefreshFailures';
import { RequestDetails } from './RequestDetails';
import { RequestSummary } from './RequestSummary';
import { ReviewPrice } from './ReviewPrice';
import { StepIntro } from './StepIntro';
import type { useAddPhoto } from './useAddPhoto';
import type { BookingRequest } from './useBookingRequest';
import type { SendRequest } from './useSendRequest';
import { WhenAndWhere } from './WhenAndWhere';

/**
 * Counted from the moment the notes field gains focus, so that scrolling starts after the keyboard
 * has begun to open.
 */
const KEYBOARD_OPENING_MS = 120;

export interface ReviewStepProps extends SendRequest, ReturnType<typeof useAddPhoto> {
  request: BookingRequest;
}

/** Step two: everything at a glance, the client's own words, and the sending. */
export function ReviewStep({ request, send, isSending, addPhoto, isAddingPhoto }: ReviewStepProps) {
  const { t } = useI18n();
  const { work, price, draft, canContinue, change } = request;
  const isVisit = work.service.is_technical_visit;
  const problem = useMemo(() => notesProblem(draft.notes, isVisit), [draft.notes, isVisit]);
  // Kept apart from `problem` because it is shown differently: a problem appears as an error on
  // the notes field, a lacking description as a hint in the footer. Either one blocks sending.
  const needsDescription = lacksDescription(draft.notes, isVisit);
  const isComplete = canContinue && !problem && !needsDescription;

  const scroll = useRef<ScrollView>(null);
  // Held in a ref because only the scrolling reads it, so a new layout needs no new render.
  const detailsTop = useRef<number>(null);
  const showNotes = () =>
    setTimeout(() => {
      // Null until the first layout has been measured; there is then no position to scroll to.
      if (detailsTop.current === null) return;
      scroll.current?.scrollTo({ y: Math.max(0, detailsTop.current), animated: true });
    }, KEYBOARD_OPENING_MS);

  // "Continuer" stood in the same place.
  const sendIt = useUnhurried(() => {
    // Built at the press rather than during render, from the request this handler was given.
    const content = requestContent(request);
    if (content) send(content);
    else change({ error: t('booking.quoteRequired') });
  });

  return (
    <Screen
      scrollRef={scroll}
      footer={
        <View style={styles.footer}>
          {draft.error !== null && (
            <Notice tone="danger" icon="alert-circle-outline" text={draft.error} />
          )}
          <Spoken
            variant="small"
            color="textMuted"
            center
            text={needsDescription && t('visit.notesHint')}
          />
          <Button
            variant="strong"
            title={t(isSending ? 'booking.submitting' : 'v4.send')}
            loading={isSending}
            // A photo that is still on its way would be missing from the request.
            disabled={!isComplete || isAddingPhoto}
            // There is nothing to fill in while the total or a photo is awaited.
            disabledReason={price.isReading || isAddingPhoto ? undefined : true}
            onPress={sendIt}
          />
          <FooterNote text={t('v4.cashFootnote')} />
        </View>
      }
    >
      <RefreshFailures reads={request.reads} />
      <StepIntro step={2} eyebrow={t('v4.reviewEyebrow')} title={t('v4.reviewHero')} />
      <View style={styles.cards}>
        <RequestSummary work={work} price={price} />
        <WhenAndWhere {...request} />
        <ReviewPrice {...request} />
      </View>
      <View
        onLayout={({ nativeEvent }) => {
          // Measured again on each layout change, so the position follows when cards above grow or
          // shrink, for instance as price rows appear.
          detailsTop.current = nativeEvent.layout.y;
        }}
      >
        <RequestDetails
          work={work}
          price={price}
          draft={draft}
          change={change}
          problem={problem}
          onFocusNotes={showNotes}
          onAddPhoto={addPhoto}
          isAddingPhoto={isAddingPhoto}
        />
      </View>
      <View style={styles.notice}>
        <Notice tone="neutral" icon="time-outline" text={t('v4.notConfirmed')} />
      </View>
      <Policies service={work.service} draft={draft} change={change} />
    </Screen>
  );
}

/** Null while something is missing, which the screen then asks for. */
function requestContent(request: BookingRequest): RequestContent | null {
  const { work, place, member, price, draft, canContinue } = request;
  // The separate test on `start` also narrows its type to a string, which `canContinue` alone
  // cannot do.
  if (!canContinue || draft.start === null) return null;
  // Notes made only of spaces become empty, and the spread below then leaves the `notes` key out
  // altogether.
  const notes = draft.notes.trim();
  // The photo list is copied, so the content does not share its array with the draft. Absent
  // choices are sent as an explicit null: no address, no own price, or no particular team member.
  // The price sent is `sentCents`, the same figure `QuoteLines` shows as offered.
  return {
    offerId: work.offerId,
    addressId: place.address?.id ?? null,
    start: draft.start,
    quantity: work.quantity,
    ...(notes && { notes }),
    photoPaths: [...draft.photoPaths],
    promoCode: draft.promoCode,
    offerSubtotalCents: price.ownPrice?.sentCents ?? null,
    teamMemberId: member?.id ?? null,
  };
}

const styles = StyleSheet.create({
  cards: { gap: spacing.lg },
  notice: { marginTop: spacing.lg },
  footer: { gap: spacing.sm },
});
