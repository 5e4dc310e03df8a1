import {
  composePlaceDetails,
  formatGeocodedAddress,
  parsePlaceDetails,
  placeFromNominatim,
} from './placeDetails';
import { directionsLinks, needsPracticePlace, placeOf } from './places';
import { formatDistance, groupSalons, rankSalons, type SalonRow } from './salonPlaces';

const aSalon = (fields: Partial<SalonRow> = {}): SalonRow => ({
  professional_id: 'a',
  display_name: 'Salon',
  avatar_path: null,
  rating_avg: 4,
  rating_count: 10,
  completed_count: 10,
  address_line1: null,
  zone_name: null,
  latitude: 31,
  longitude: -8,
  price_cents: 15_000,
  ...fields,
});

it('knows where a service is done', () => {
  expect([
    placeOf({ location_type: 'map' }),
    placeOf({ salon_available: true }),
    placeOf({}),
  ]).toEqual(['map', 'pro_or_client', 'client']);
});

it('asks a home professional for a place only when an offer needs one', () => {
  const services = [{ id: 's', location_type: 'pro_or_map' as const }];
  const offer = { service_id: 's', is_active: true };
  const place = {
    salon_zone_id: 'z',
    salon_latitude: 31,
    salon_longitude: -8,
    salon_address_line1: '12 rue X',
  };
  expect(needsPracticePlace({}, [offer], services)).toBe(true);
  expect(needsPracticePlace({}, [{ ...offer, is_active: false }], services)).toBe(false);
  expect(needsPracticePlace({ kind: 'salon' }, [offer], services)).toBe(false);
  expect(needsPracticePlace(place, [offer], services)).toBe(false);
  expect(needsPracticePlace({ ...place, salon_address_line1: ' 12 ' }, [offer], services)).toBe(
    true,
  );
});

it('links to directions', () => {
  const { google, waze } = directionsLinks(34.0209, -6.8416);
  expect(google).toMatch(/\/maps\/dir\/\?api=1&destination=34\.020900,-6\.841600$/);
  expect(waze).toMatch(/\/ul\?ll=34\.020900,-6\.841600&navigate=yes$/);
});

it('joins the listings of one salon and keeps its lowest price', () => {
  const [place] = groupSalons([
    {
      service: { category_id: 'nails', pricing_type: 'fixed', min_quantity: 1 },
      salons: [aSalon()],
    },
    {
      service: { category_id: 'hair', pricing_type: 'per_unit', min_quantity: 2 },
      salons: [aSalon({ price_cents: 12_000 })],
    },
    { service: { category_id: 'hair', pricing_type: 'fixed', min_quantity: 1 }, salons: null },
  ]);
  expect(place).toMatchObject({ category_ids: ['nails', 'hair'], min_price_cents: 15_000 });
});

it('ranks by distance when it can, else by reviews', () => {
  const salons = [
    aSalon({ display_name: 'unplaced', latitude: null, rating_count: 99 }),
    aSalon({ display_name: 'far', latitude: 32, rating_count: 40 }),
    aSalon({ display_name: 'near', rating_count: 12, rating_avg: 5 }),
  ];
  const names = (origin: { latitude: number; longitude: number } | null) =>
    rankSalons(salons, origin).map(({ place }) => place.display_name);
  expect(names({ latitude: 31, longitude: -8 })).toEqual(['near', 'far', 'unplaced']);
  expect(names(null)).toEqual(['unplaced', 'far', 'near']);
});

it.each([
  [4, 'fr', '10 m'],
  [994, 'fr', '990 m'],
  [995, 'fr', '1000 m'],
  [1250, 'fr', '1,3 km'],
  [1250, 'en', '1.3 km'],
  [9960, 'es', '10 km'],
  [12_345, 'fr', '12 km'],
  [500, 'ar', '500 م'],
])('writes %i m in %s as %s', (metres, locale, text) => {
  expect(formatDistance(metres, locale)).toBe(text);
});

it('writes the details of a place and reads them back in any language', () => {
  expect(composePlaceDetails({ floor: '3', door: ' ', landmark: 'face à la\npharmacie' })).toBe(
    'Étage : 3 · Repère : face à la pharmacie',
  );
  const details = { floor: '3', door: 'B', landmark: 'le parc : au fond' };
  for (const locale of ['fr', 'ar', 'en', 'es']) {
    expect(parsePlaceDetails(composePlaceDetails(details, locale))).toEqual(details);
  }
});

it.each([
  ['Floor : 2 · près du parc', { floor: '2', door: '', landmark: 'près du parc' }],
  ['Étage : 2 · Étage : 4', { floor: '2', door: '', landmark: 'Étage : 4' }],
  ['Sonner deux fois', { floor: '', door: '', landmark: 'Sonner deux fois' }],
  [null, { floor: '', door: '', landmark: '' }],
])('reads %s', (text, details) => {
  expect(parsePlaceDetails(text)).toEqual(details);
});

it.each([
  [{ streetNumber: '12', street: 'Rue X', district: 'Guéliz' }, '12 Rue X, Guéliz'],
  [{ name: 'Jardin', district: 'Jardin' }, 'Jardin'],
  [{ name: '123' }, null],
  [null, null],
])('makes an address line of %o', (place, line) => {
  expect(formatGeocodedAddress(place)).toBe(line);
});

it('takes the first present member of a geocoding answer', () => {
  expect(placeFromNominatim({ address: { path: 'Allée', suburb: 'Sud' } })).toEqual({
    streetNumber: null,
    street: 'Allée',
    district: 'Sud',
    name: null,
  });
  expect(placeFromNominatim({ name: 'x' })).toBeNull();
});
