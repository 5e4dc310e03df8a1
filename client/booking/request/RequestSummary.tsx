/*
 * Condenses the request into one card with the service, the professional, the duration and the
 * total. It only reads: the total comes from the price state and the icon from the service's
 * category.
 */
import { useQuery } from '@tanstack/react-query';

import { nameAndDuration } from '@/client/booking/nameAndDuration';
import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { SummaryCard } from '@/shell/ui';

import type { RequestedWork } from './useRequestedWork';
import type { RequestPrice } from './useRequestPrice';
import { useTotalText } from './useTotalText';

export interface RequestSummaryProps {
  work: RequestedWork;
  price: RequestPrice;
}

export function RequestSummary({ work, price }: RequestSummaryProps) {
  const { locale } = useI18n();
  const total = useTotalText(price);
  // Undefined until the categories are loaded; the card is shown meanwhile without an icon.
  const { data: categories } = useQuery(catalogueQueries.categories());
  // The duration covers the whole quantity: 60 minutes taken 3 times gives 180.
  const { service, offer, quantity } = work;
  return (
    <SummaryCard
      catalog
      icon={categories?.find(({ id }) => id === service.category_id)?.icon}
      title={service.name}
      subtitle={nameAndDuration(
        offer.professionalName,
        service.duration_minutes * quantity,
        locale,
      )}
      price={total}
    />
  );
}
