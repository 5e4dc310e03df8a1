import { travelFor } from '@/market/catalogue/travelFor';
import type { Locale, Service, Zone } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import type { Translator } from '@/core/i18n/translate';

/** What the way to the client adds to an offer; empty when it adds nothing. */
export function offerTravelText(
  service: Pick<Service, 'travel_fee_cents'>,
  zone: Zone | null,
  zones: readonly Pick<Zone, 'travel_fee_cents'>[],
  t: Translator,
  locale: Locale,
): string {
  const own = service.travel_fee_cents;
  if (own <= 0) return '';
  const fee = travelFor(service, zone, zones);
  if (fee !== null) return t('card.travelPlus', { amount: formatMoney(fee, locale) });
  const least = own + Math.min(...zones.map(({ travel_fee_cents }) => travel_fee_cents));
  return t('card.travelFrom', { amount: formatMoney(least, locale) });
}
