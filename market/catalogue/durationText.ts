import type { Locale, Service } from '@/core/domain/types';
import { formatDuration } from '@/core/i18n/formatting';
import { unitName } from '@/core/i18n/localizedContent';
import type { Translator } from '@/core/i18n/translate';

export function durationText(
  service: Pick<Service, 'pricing_type' | 'unit_label' | 'duration_minutes'>,
  t: Translator,
  locale: Locale,
): string {
  const duration = formatDuration(service.duration_minutes, locale);
  if (service.pricing_type === 'fixed') return t('card.durationFixed', { duration });
  if (service.unit_label === 'heure') return t('card.hourly');
  const unit = service.unit_label ? unitName(service.unit_label, locale) : '';
  return t('card.durationPerUnit', { duration, unit });
}
