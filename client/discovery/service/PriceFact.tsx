import { useZone } from '@/market/place/ZoneContext';
import { serviceUnit } from '@/market/catalogue/serviceUnit';
import type { Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText, unitName } from '@/core/i18n/localizedContent';
import { Notice, T } from '@/shell/ui';

import { Fact } from './Fact';

/** The least that anyone listed below asks for one unit; null when nobody is listed. */
export type LowestPrice = number | null | 'loading';

export interface PriceFactProps {
  service: Service;
  lowest: LowestPrice;
}

export function PriceFact({ service, lowest }: PriceFactProps) {
  const { t, locale } = useI18n();
  const { zoneId } = useZone();
  const unit = serviceUnit(service);
  const value = () => {
    if (lowest === 'loading') return t('common.loading');
    if (lowest === null) return t(zoneId ? 'card.noOfferZone' : 'card.noOffer');
    const price = formatMoney(lowest, locale);
    const text =
      service.min_price_cents === service.max_price_cents
        ? price
        : t('service.priceFrom', { price });
    return unit ? `${text} ${t('card.perUnit', { unit: unitName(unit, locale) })}` : text;
  };

  return (
    <>
      <Fact icon="pricetag-outline" label={t('service.price')} value={value()} />
      <QuantityNotice service={service} lowest={lowest} unit={unit} />
    </>
  );
}

function QuantityNotice({ service, lowest, unit }: PriceFactProps & { unit: string | null }) {
  const { t, locale } = useI18n();
  if (unit && service.min_quantity > 1 && typeof lowest === 'number') {
    return (
      <Notice
        tone="neutral"
        icon="time-outline"
        text={t('service.minimumNotice', {
          quantity: quantityText(unit, service.min_quantity, locale),
          price: formatMoney(lowest * service.min_quantity, locale),
        })}
      />
    );
  }
  if (unit !== 'heure') return null;
  return (
    <T variant="small" color="textMuted">
      {t('service.hourlyNotice')}
    </T>
  );
}
