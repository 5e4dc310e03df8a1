import { formatDuration } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isolate } from '@/shell/theme';
import { SummaryCard } from '@/shell/ui';

import type { BookingRequest } from './useBookingRequest';
import { useTotalText } from './useTotalText';

export function RequestSummary({ request }: { request: BookingRequest }) {
  const { locale } = useI18n();
  const price = useTotalText(request);
  const { service, offer, category, quantity } = request;
  const duration = formatDuration(service.duration_minutes * quantity, locale);
  return (
    <SummaryCard
      catalog
      icon={category?.icon}
      title={service.name}
      subtitle={`${isolate(offer.professionalName)} · ${duration}`}
      price={price}
    />
  );
}
