import { useState } from 'react';

import { brand } from '@/core/domain/brand';
import { textsFor } from '@/core/domain/featureTexts';
import { dateFormatter } from '@/core/domain/formatters';
import { toMs } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';
import { languageTag } from '@/core/i18n/locales';

import type { ChatBooking, ChatRole } from '../useChatBooking';
import { proChatText } from './proChatText';

/** Beginnings of messages, less those that the user has put away. */
export function useQuickReplies({ booking }: ChatBooking, role: ChatRole) {
  const { t, locale } = useI18n();
  const [dismissed, setDismissed] = useState<readonly string[]>([]);
  const isSalon = booking.location_mode === 'salon';

  const forClient = () => {
    const weekday = dateFormatter(languageTag(locale), {
      weekday: 'long',
      timeZone: brand.timezone,
    });
    const day = weekday.format(toMs(booking.scheduled_start));
    return [
      t('chat.quickConfirm', { day }),
      ...(isSalon
        ? [t('chat.quickWhere'), t('chat.quickShift')]
        : [t('chat.quickCode'), t('chat.quickNotify')]),
    ];
  };
  const forPro = () => textsFor(proChatText, locale)[isSalon ? 'quickProSalon' : 'quickPro'];

  const replies = role === 'customer' ? forClient() : forPro();
  return {
    replies: replies.filter((reply) => !dismissed.includes(reply)),
    dismiss: (reply: string) => setDismissed((all) => [...all, reply]),
  };
}
