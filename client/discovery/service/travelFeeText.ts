import type { PublicSettings } from '@/core/api/records';
import type { Locale, Service, Zone } from '@/core/domain/types';
import { dhToCents, formatMoney } from '@/core/i18n/formatting';
import type { Translator } from '@/core/i18n/translate';

type Fee = Pick<Zone, 'travel_fee_cents'>;

export interface TravelFeeInput {
  service: Pick<Service, 'travel_fee_cents'>;
  /** The client's. */
  zone: Fee | null;
  zones: readonly Fee[] | undefined;
  settings: PublicSettings | undefined;
}

/** What a service's page says about the fee for the professional's way. */
export function travelFeeText(
  { service, zone, zones, settings }: TravelFeeInput,
  t: Translator,
  locale: Locale,
): string {
  if (!zones || !settings) return t('service.travelUnknown');

  const perKm = settings.travel_fee_per_km_centimes;
  if (typeof perKm === 'number') {
    return t('service.travelPerKm', {
      free: String(settings.travel_free_km ?? 10),
      until: String(settings.travel_flat_until_km ?? 20),
      flat: formatMoney(dhToCents(Number(settings.travel_flat_fee_dh ?? 10)), locale),
      rate: formatMoney(perKm, locale),
    });
  }

  const own = service.travel_fee_cents;
  const highest = Math.max(0, ...zones.map(({ travel_fee_cents }) => travel_fee_cents));
  if (zone || highest === 0) {
    const fee = own + (zone?.travel_fee_cents ?? 0);
    return fee === 0 ? t('service.travelIncluded') : formatMoney(fee, locale);
  }
  const max = formatMoney(highest, locale);
  return own === 0
    ? t('service.travelZoneOnly', { max })
    : t('service.travelPlusZone', { amount: formatMoney(own, locale), max });
}
