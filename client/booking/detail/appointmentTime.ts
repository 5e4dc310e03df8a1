import type { Locale } from '@/core/domain/types';
import { arDateTime } from '@/core/i18n/arabic';
import { formatDateTime } from '@/core/i18n/formatting';

/** "lundi 4 mai · 10:00", as the detail writes every slot. */
export const appointmentTime = (instant: string, locale: Locale): string =>
  locale === 'ar' ? arDateTime(instant) : formatDateTime(instant, locale);
