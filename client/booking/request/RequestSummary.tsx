import { nameAndDuration } from '@/client/booking/nameAndDuration';
import { useI18n } from '@/core/i18n/I18nProvider';
import { SummaryCard } from '@/shell/ui';

import type { BookingRequest } from './useBookingRequest';
import { useTotalText } from './useTotalText';

export function RequestSummary({ request }: { request: BookingRequest }) {
  const { locale } = useI18n();
  const price = useTotalText(request);
  const { service, offer, category, quantity } = request;
  return (
    <SummaryCard
      catalog
      icon={category?.icon}
      title={service.name}
      subtitle={nameAndDuration(
        offer.professionalName,
        service.duration_minutes * quantity,
        locale,
      )}
      price={price}
    />
  );
}
