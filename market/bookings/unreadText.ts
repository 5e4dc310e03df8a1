import type { Locale } from '@/core/domain/types';
import { arNumberWith } from '@/core/i18n/arabic';
import type { Translator } from '@/core/i18n/translate';

/** Arabic adds an adjective, which the counted noun alone does not carry. */
export function unreadText(t: Translator, locale: Locale, count: number): string {
  if (locale !== 'ar') return t('chat.unread', { count });
  if (count === 1) return 'رسالة جديدة واحدة';
  if (count === 2) return 'رسالتان جديدتان';
  return `${arNumberWith(count, 'رسائل', 'رسالة')} جديدة`;
}
