import type { OfferListing } from '@/core/api/records';
import type { Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';

import { ChosenOfferFooter } from './ChosenOfferFooter';
import { useStartBooking } from '@/market/bookings/useStartBooking';

export interface HomeOfferFooterProps {
  service: Service;
  offer: OfferListing;
  need?: string;
}

export function HomeOfferFooter({ service, offer, need }: HomeOfferFooterProps) {
  const { t, locale } = useI18n();
  const startBooking = useStartBooking();
  return (
    <ChosenOfferFooter
      title={offer.professional.display_name}
      subtitle={service.name}
      price={formatMoney(offer.price_cents * service.min_quantity, locale)}
      priceNote={t('service.travelExcluded')}
      onChooseSlot={() =>
        startBooking({ offerId: offer.professional_service_id, serviceId: service.id, need })
      }
    />
  );
}
