import type { PublicSettings } from '@/core/api/records';
import type { Locale, Service } from '@/core/domain/types';
import { unitName } from '@/core/i18n/localizedContent';
import type { ProTexts } from '@/pro/texts';

type PricedService = Pick<
  Service,
  'min_price_cents' | 'max_price_cents' | 'unit_label' | 'travel_fee_cents'
>;

interface PriceWords {
  tx: ProTexts['services'];
  locale: Locale;
  money: (cents: number) => string;
}

/** Between which prices a service may be offered, and what travelling adds. */
export function allowedPrice(
  service: PricedService,
  settings: PublicSettings | undefined,
  { tx, locale, money }: PriceWords,
): string {
  const { min_price_cents: min, max_price_cents: max, unit_label } = service;
  const travel = travelText(service, settings, { tx, locale, money });
  if (min === max) return tx.fixed(money(min), travel);
  return tx.range(money(min), money(max), unit_label ? unitName(unit_label, locale) : '', travel);
}

function travelText(
  { travel_fee_cents }: PricedService,
  settings: PublicSettings | undefined,
  { tx, money }: PriceWords,
): string {
  const rate = settings?.travel_fee_per_km_centimes;
  if (typeof rate !== 'number') return travel_fee_cents > 0 ? money(travel_fee_cents) : '';
  return tx.perKm(
    String(settings?.travel_free_km ?? 10),
    money(Number(settings?.travel_flat_fee_dh ?? 10) * 100),
    String(settings?.travel_flat_until_km ?? 20),
    money(rate),
  );
}
