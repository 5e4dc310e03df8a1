import { useMutation } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { BookingMessage } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quoted } from '@/core/i18n/punctuation';
import { confirm } from '@/shell/ui';

const QUOTED = 900;

/** Asks the client, and tells the team of a message. */
export function useReportMessage(bookingId: string) {
  const { t, locale } = useI18n();
  const { mutate, isSuccess, error } = useMutation({
    meta: { about: 'chat.report' },
    mutationFn: ({ created_at, body }: BookingMessage) =>
      api.customer.reportIncident(
        bookingId,
        'inappropriate',
        `${t('chat.reportedMessage')} (${formatTime(created_at, locale)})` +
          (locale === 'fr' ? ' : ' : ': ') +
          quoted(cutText(body, QUOTED), locale),
      ),
  });
  const report = async (message: BookingMessage) => {
    const agrees = await confirm(t('chat.reportMessage'), t('chat.reportMessageBody'), {
      ok: t('chat.report'),
      cancel: t('common.cancel'),
    });
    if (agrees) mutate(message);
  };
  return { report: (message: BookingMessage) => void report(message), isSuccess, error };
}
