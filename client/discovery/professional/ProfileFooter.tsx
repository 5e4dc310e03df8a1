import { serviceUnit } from '@/market/catalogue/serviceUnit';
import { ChosenOfferFooter } from '@/client/discovery/service/ChosenOfferFooter';
import { useStartBooking } from '@/market/bookings/useStartBooking';
import type { OfferWithService } from '@/core/api/records';
import { formatDuration, formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { unitName } from '@/core/i18n/localizedContent';
import { Button } from '@/shell/ui';

import type { ProfileOffers } from './profileOffers';

export interface ProfileFooterProps {
  mode: ProfileOffers['mode'];
  chosen: OfferWithService | undefined;
  /** Shown while no offer is chosen. */
  lowest: OfferWithService;
  isPaused: boolean;
  /** Leads to the offers. */
  onPick: () => void;
}

export function ProfileFooter({ mode, chosen, lowest, isPaused, onPick }: ProfileFooterProps) {
  const { t, locale } = useI18n();
  const startBooking = useStartBooking();

  if (!chosen) {
    const unit = serviceUnit(lowest.service);
    const price = [
      t('v4.from'),
      formatMoney(lowest.price_cents, locale),
      unit && t('card.perUnit', { unit: unitName(unit, locale) }),
    ];
    return (
      <Button
        variant="strong"
        title={`${price.filter(Boolean).join(' ')} · ${t('service.book')}`}
        disabled={isPaused}
        onPress={onPick}
      />
    );
  }
  return (
    <ChosenOfferFooter
      title={chosen.service.name}
      subtitle={formatDuration(chosen.service.duration_minutes, locale)}
      price={formatMoney(chosen.price_cents, locale)}
      variant="strong"
      disabled={isPaused}
      onChooseSlot={() =>
        startBooking({
          offerId: chosen.id,
          serviceId: chosen.service_id,
          ...(mode === 'salon' && { mode }),
        })
      }
    />
  );
}
