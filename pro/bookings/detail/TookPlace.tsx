import { api } from '@/core/api/backend';
import type { BookingClosure } from '@/core/api/records';
import { closureText } from '@/core/i18n/closureTexts';
import { Button, Spoken, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { Box } from '../list/Box';
import { useBookingDetail } from './BookingDetailContext';
import { SideBySide, sideStyle } from './SideBySide';

/** Asked once the planned end has come, while the booking was never started. */
export function TookPlaceQuestion() {
  const { locale } = useProLang();
  const { booking, mainStyle, busy, act } = useBookingDetail();
  const texts = closureText(locale);
  const isSending = busy === 'happened';
  const answer = (happened: boolean) =>
    void act('happened', () => api.answerHappened(booking.id, happened));
  return (
    <Box tone="info">
      <T variant="bodyStrong">{texts.ask}</T>
      <T variant="small" color="textMuted">
        {texts.help}
      </T>
      <SideBySide>
        <Button
          variant={mainStyle}
          title={texts.yes}
          loading={isSending}
          onPress={() => answer(true)}
          style={sideStyle}
        />
        <Button
          variant="danger"
          title={texts.no}
          disabled={isSending}
          onPress={() => answer(false)}
          style={sideStyle}
        />
      </SideBySide>
    </Box>
  );
}

export interface TookPlaceAnswerProps {
  closure: BookingClosure;
  /** The question still stands. */
  isAsked: boolean;
}

/** In place before there is an answer: it is read aloud when given, not whenever the page opens. */
export function TookPlaceAnswer({ closure, isAsked }: TookPlaceAnswerProps) {
  const texts = closureText(useProLang().locale);
  const { disputed, my_answer } = closure;
  const text = disputed && my_answer === false ? texts.disputed : texts.thanks;
  return <Spoken variant="small" text={!isAsked && my_answer !== null && text} />;
}
