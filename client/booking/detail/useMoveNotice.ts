import { useRouter } from 'expo-router';
import { useEffect } from 'react';

import { toMs } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';

import { appointmentTime } from './appointmentTime';
import { useBookingDetail } from './BookingDetailContext';

/** What the reschedule screen hands back. */
export interface MoveNotice {
  /** "sent": the professional has yet to agree. */
  moved?: string;
  /** The booking's new start. */
  at?: string;
}

/** Says once that the booking was moved, or that the move was asked for. */
export function useMoveNotice({ moved, at }: MoveNotice): void {
  const { t, locale } = useI18n();
  const router = useRouter();
  const { booking, setErrorText, setSuccessText } = useBookingDetail();
  const start = Number.isNaN(toMs(at)) ? booking.scheduled_start : (at ?? '');
  const text =
    moved === 'sent'
      ? t('reschedule.sent')
      : t('reschedule.done', { date: appointmentTime(start, locale) });

  useEffect(() => {
    if (!moved) return;
    // A refusal from before spoke of the old time.
    setErrorText(null);
    setSuccessText(text);
    // Used up, so that the same move, asked for a second time, is announced again.
    router.setParams({ moved: undefined, at: undefined });
  }, [moved, text, setErrorText, setSuccessText, router]);
}
