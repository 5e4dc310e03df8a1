import type { Locale } from '@/core/domain/types';
import type { Translator } from '@/core/i18n/translate';
import { oneDecimal } from '@/shell/theme';

export const distanceText = (metres: number, t: Translator, locale: Locale): string =>
  metres < 1000
    ? t('salon.m', { m: Math.round(metres / 10) * 10 })
    : t('salon.km', { km: oneDecimal(metres / 1000, locale) });
