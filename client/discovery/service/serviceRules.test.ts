import type { SalonListing } from '@/core/api/records';
import type { PlaceType } from '@/core/domain/types';
import { createTranslator } from '@/core/i18n/translate';

import { distanceText } from './distanceText';
import { salonsByDistance } from './salonsByDistance';
import { servicePlace } from './servicePlace';
import { travelFeeText } from './travelFeeText';

const t = createTranslator('fr');
const plain = (text: string) => text.replace(/[\u00a0\u202f]/g, ' ');

it.each([
  ['pro', 'home', true, 'salon', false],
  ['pro', 'home', false, 'salon', false],
  ['pro_or_client', 'salon', true, 'salon', true],
  ['pro_or_client', 'salon', false, 'home', false],
  ['pro_or_map', 'home', true, 'home', true],
  ['client', 'salon', true, 'home', false],
] as const satisfies [PlaceType, ...unknown[]][])(
  'a “%s” service, wanted at “%s”, salons: %s',
  (location_type, wanted, hasSalons, mode, hasChoice) =>
    expect(servicePlace({ location_type, salon_available: true }, wanted, hasSalons)).toMatchObject(
      { mode, hasChoice },
    ),
);

const fee = (dh: number) => ({ travel_fee_cents: dh * 100 });

it.each([
  ['its own and the zone’s fee', 20, fee(40), [0, 40], {}, '60 DH'],
  ['nothing at all', 0, fee(0), [0, 40], {}, 'Inclus'],
  ['the own fee where no zone adds any', 20, null, [0, 0], {}, '20 DH'],
  ['a range without a zone', 0, null, [0, 20, 40], {}, 'Selon votre position : de 0 à 40 DH'],
  [
    'the own fee and a possible extra',
    20,
    null,
    [0, 40],
    {},
    '20 DH, plus un supplément selon votre position (jusqu’à 40 DH)',
  ],
  [
    'a rate by distance, even of zero',
    20,
    fee(40),
    [0, 40],
    { travel_fee_per_km_centimes: 0, travel_flat_fee_dh: 15 },
    'Déplacement inclus jusqu’à 10 km, 15 DH jusqu’à 20 km, puis 15 DH + 0 DH par km au-delà de 20 km.',
  ],
  [
    'zones when the rate is no number',
    0,
    fee(40),
    [40],
    { travel_fee_per_km_centimes: '5' },
    '40 DH',
  ],
])('tells %s', (_, own, zone, zones, settings, expected) => {
  const text = travelFeeText({ service: fee(own), zone, zones: zones.map(fee), settings }, t, 'fr');
  expect(plain(text)).toBe(expected);
});

it.each([
  [994, '990 m'],
  [995, '1000 m'],
  [1000, '1,0 km'],
  [12_340, '12,3 km'],
])('writes %s metres as %s', (metres, text) => expect(distanceText(metres, t, 'fr')).toBe(text));

it('lists the nearest salon first, and last the one that is nowhere', () => {
  const salon = (display_name: string, latitude: number | null) =>
    ({ display_name, latitude, longitude: -8 }) as SalonListing;
  const salons = [salon('far', 32), salon('nowhere', null), salon('near', 31.1), salon('same', 32)];
  const sorted = salonsByDistance(salons, { latitude: 31, longitude: -8 });
  expect(sorted.map((item) => item.salon.display_name)).toEqual(['near', 'far', 'same', 'nowhere']);
});
