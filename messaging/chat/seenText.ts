import type { PeerPresence } from '@/core/domain/peerPresence';
import type { Locale } from '@/core/domain/types';
import { formatShortDate, formatTime } from '@/core/i18n/formatting';
import type { Translator } from '@/core/i18n/translate';

/** When the other person was last there. */
export function seenText(presence: PeerPresence, t: Translator, locale: Locale): string {
  switch (presence.kind) {
    case 'online':
      return t('chat.statusOnline');
    case 'minutes':
      return t('chat.seenMinutes', { count: presence.minutes });
    case 'today':
      return t('chat.seenToday', { time: formatTime(presence.at, locale) });
    case 'yesterday':
      return t('chat.seenYesterday');
    case 'date':
      return t('chat.seenDate', { date: formatShortDate(presence.at, locale) });
  }
}
