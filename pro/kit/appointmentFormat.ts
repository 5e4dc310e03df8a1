import { brand } from '@/core/domain/brand';
import { dateFormatter } from '@/core/domain/formatters';
import type { Locale } from '@/core/domain/types';
import { languageTag } from '@/core/i18n/locales';

/** "lun. 4 mai, 10:00" */
export const appointmentFormat = (locale: Locale, weekday: 'short' | 'long' = 'short') =>
  dateFormatter(languageTag(locale), {
    weekday,
    day: 'numeric',
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
    timeZone: brand.timezone,
  });
