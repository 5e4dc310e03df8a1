import type { Locale } from '@/core/domain/types';
import { formatDuration } from '@/core/i18n/formatting';
import { isRTL } from '@/core/i18n/locales';
import { isolate, RTL_MARK } from '@/shell/theme';

/** "Salon Fleur du Sud · 45 min" */
export function nameAndDuration(name: string, minutes: number, locale: Locale): string {
  // A browser takes the line's direction from its first letter, which may be that of a French name.
  const start = isRTL(locale) ? RTL_MARK : '';
  // In one piece: "1 h" at the end of a line would be read as an hour, and not as one and a half.
  const duration = formatDuration(minutes, locale).replaceAll(' ', '\u00a0');
  return `${start}${isolate(name)} · ${duration}`;
}
