import { cityForPoint, cityOf, isCity, openCities } from './cities';
import { distanceM, nearestZone, zoneForPoint, zonesWithin, type PlacedZone } from './geometry';

const DEGREE_M = 111_194.93;
const point = { latitude: 31, longitude: -8 };
const north = (metres: number) => 31 + metres / DEGREE_M;

/** A zone centred so many metres north of the point. */
const aZone = (slug: string, metres: number, radius_m: number | null = 1000): PlacedZone => ({
  slug,
  is_active: true,
  center_latitude: north(metres),
  center_longitude: -8,
  radius_m,
});

it('measures along the earth', () => {
  expect(distanceM(point, point)).toBe(0);
  expect(distanceM(point, { latitude: 32, longitude: -8 })).toBeCloseTo(DEGREE_M, 1);
});

it.each([
  ['the zone whose centre is relatively nearer', [aZone('a', 1400), aZone('b', 1500, 3000)], 'b'],
  ['a zone just within reach', [aZone('a', 1499)], 'a'],
  ['none beyond reach', [aZone('a', 1510)], undefined],
  ['no inactive zone', [{ ...aZone('a', 0), is_active: false }], undefined],
  ['no zone without a radius', [aZone('a', 0, null)], undefined],
])('finds %s', (_, zones, slug) => {
  expect(zoneForPoint(zones, point)?.slug).toBe(slug);
});

it('falls back on the nearest centre, and on the reference zones for what a row lacks', () => {
  expect(nearestZone([aZone('a', 9000), aZone('b', 8000, null)], point)?.slug).toBe('b');
  expect(nearestZone([], point)).toBeNull();

  const gueliz = { slug: 'gueliz', is_active: true, center_latitude: null };
  expect(zoneForPoint([gueliz], { latitude: 31.634, longitude: -8.01 })).toBe(gueliz);
});

it('keeps the radius of a search within 1 to 30 km, plus the zone that holds the point', () => {
  const zones = [aZone('near', 900), aZone('far', 29_000), aZone('large', 31_000, 50_000)];
  const slugs = (km: number) => zonesWithin(zones, point, km).map((zone) => zone.slug);
  expect(slugs(0)).toEqual(['near', 'large']);
  expect(slugs(100)).toEqual(['near', 'far', 'large']);
});

it('knows its cities', () => {
  expect([cityOf(' RABAT ').id, cityOf('Paris').id, cityOf(null).id]).toEqual([
    'Rabat',
    'Marrakech',
    'Marrakech',
  ]);
  expect(isCity('Paris')).toBe(false);
  expect(cityForPoint({ latitude: 34, longitude: -6.84 })?.id).toBe('Rabat');
  expect(cityForPoint({ latitude: 31.9, longitude: -7.9891 })).toBeNull();
  const zones = [
    { city: 'Rabat', is_active: true },
    { city: 'Marrakech', is_active: false },
  ];
  expect(openCities(zones).map((city) => city.id)).toEqual(['Rabat']);
});
