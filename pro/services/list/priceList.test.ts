import type { ServiceOffer } from '@/core/api/records';
import type { Category, PlaceType, ProfessionalKind, Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { proText } from '@/pro/texts';

import { allowedPrice } from './allowedPrice';
import { readServiceForm, storedForm } from './serviceForm';
import { allowsRecurrence, isListable, placeStatus } from './serviceList';

const bounds = { min_price_cents: 10_000, max_price_cents: 20_000 };

it.each([
  ['150,5', '', { priceCents: 15_050, rebookDays: null }],
  ['١٥٠٫٥', '٣٥', { priceCents: 15_050, rebookDays: 35 }],
  ['100', '7', { priceCents: 10_000, rebookDays: 7 }],
  ['200', '365', { priceCents: 20_000, rebookDays: 365 }],
  ['99,99', '', 'outOfRange'],
  ['200,01', '', 'outOfRange'],
  ['150.555', '', 'badAmount'],
  ['0', '', 'badAmount'],
  ['', '', 'badAmount'],
  ['150', '6', 'badDelay'],
  ['150', '366', 'badDelay'],
  ['150', '7.5', 'badDelay'],
])('reads the price "%s" and the delay "%s"', (price, rebook, expected) => {
  expect(readServiceForm({ price, rebook }, bounds)).toEqual(expected);
});

it('shows a stored price as it reads back', () => {
  const offer = { price_cents: 15_050, is_active: false, rebook_after_days: 35 } as ServiceOffer;
  const form = storedForm({ base_price_cents: 100 }, offer);
  expect(form).toEqual({ price: '150.5', isActive: false, rebook: '35', recurrence: false });
  expect(readServiceForm(form, bounds)).toEqual({ priceCents: 15_050, rebookDays: 35 });
});

it.each([
  ['home', undefined, 'pro', 'sport', 'missing'],
  [undefined, undefined, 'pro_or_map', 'sport', 'missing'],
  ['home', 31.6, 'pro', 'sport', 'ok'],
  ['salon', undefined, 'pro', 'sport', 'ok'],
  ['both', undefined, 'pro_or_client', 'coaching', 'ok'],
  ['home', undefined, 'pro_or_client', 'barber', undefined],
  ['home', undefined, 'client', 'coaching', undefined],
] as const)(
  'for kind %s at latitude %s, a service at "%s" of "%s" is %s',
  (kind, salon_latitude, place, slug, expected) => {
    const service: { location_type: PlaceType } = { location_type: place };
    expect(placeStatus(service, { slug }, { kind, salon_latitude })).toBe(expected);
  },
);

it.each([
  ['salon', true, false, true],
  ['salon', false, false, false],
  ['salon', false, true, true],
  ['home', false, false, true],
] as const)('lists for %s, in salons %s, offered %s: %s', (kind, inSalons, isOffered, expected) => {
  const service = { id: 'a', salon_available: inSalons } as Service;
  const active = new Set(isOffered ? ['a'] : []);
  expect(isListable(service, kind satisfies ProfessionalKind, active)).toBe(expected);
});

it.each([
  [{ slug: 'menage', recurrence_allowed: false }, false],
  [{ slug: 'menage' }, true],
  [{ slug: 'barber' }, false],
  [{ slug: 'barber', recurrence_allowed: true }, true],
] satisfies [Pick<Category, 'slug' | 'recurrence_allowed'>, boolean][])(
  'lets %j repeat: %s',
  (category, expected) => {
    expect(allowsRecurrence(category)).toBe(expected);
  },
);

it('tells the allowed price with its unit and what travelling adds', () => {
  const words = {
    tx: proText('fr').services,
    locale: 'fr' as const,
    money: (cents: number) => formatMoney(cents, 'fr'),
  };
  const service = { ...bounds, unit_label: 'heure', travel_fee_cents: 2000 };
  const plain = (text: string) => text.replaceAll('\u00a0', ' ');
  expect(plain(allowedPrice(service, undefined, words))).toBe(
    'Tarif autorisé : de 100 DH à 200 DH par heure · + déplacement : 20 DH',
  );
  const perKm = { travel_fee_per_km_centimes: 250 };
  expect(plain(allowedPrice({ ...service, max_price_cents: 10_000 }, perKm, words))).toMatch(
    /^Prix fixe fixé par la plateforme : 100 DH · .* jusqu’à 10 km, 10 DH jusqu’à 20 km, puis 2,50 DH/,
  );
});
