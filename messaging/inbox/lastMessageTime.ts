import { brand } from '@/core/domain/brand';
import { zonedDay, zonedHm } from '@/core/domain/brandTime';
import { textsFor } from '@/core/domain/featureTexts';
import { dateFormatter } from '@/core/domain/formatters';
import { toMs } from '@/core/domain/instants';
import type { Locale } from '@/core/domain/types';
import { addDays } from '@/core/domain/zonedTime';

import { proMessagesText } from './proMessagesText';

const LTR_MARK = '\u200E';

/** "14:05", "Hier 14:05" or "12 janv., 14:05", as of `now`. */
export function lastMessageTime(iso: string, now: number, locale: Locale): string {
  const at = toMs(iso);
  if (Number.isNaN(at)) return '';
  const day = zonedDay(at);
  const today = zonedDay(now);
  const time = zonedHm(at);
  if (day === today) return time;
  if (day === addDays(today, -1)) {
    return `${textsFor(proMessagesText, locale).yesterday} ${LTR_MARK}${time}${LTR_MARK}`;
  }
  return dateFormatter(locale === 'ar' ? 'ar-MA-u-nu-latn' : locale, {
    timeZone: brand.timezone,
    day: 'numeric',
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  }).format(at);
}
