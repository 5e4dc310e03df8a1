import { CITIES, cityOf, openCities } from '@/core/domain/cities';
import type { GeoPoint, Zone } from '@/core/domain/types';

import { addressFromMap } from './addressFromMap';
import { derivedCity, openWorkCity, pinIssue, salonZoneFor } from './workCity';

const inMarrakech = cityOf('Marrakech').center;
const inRabat = cityOf('Rabat').center;
const inCasablanca = { latitude: 33.5731, longitude: -7.5898 };

const zoneAt = (id: string, city: string, { latitude, longitude }: GeoPoint, is_active = true) =>
  ({
    id,
    slug: id,
    city,
    is_active,
    center_latitude: latitude,
    center_longitude: longitude,
    radius_m: 2000,
  }) as Zone;

const marrakech = zoneAt('gueliz-1', 'Marrakech', inMarrakech);
const rabat = zoneAt('agdal-1', 'Rabat', inRabat);
const both = [marrakech, rabat];
const rabatClosed = [marrakech, { ...rabat, is_active: false }];

it.each([
  ['no pin', both, 'Marrakech', null, undefined],
  ['zones still loading', [], 'Marrakech', inRabat, undefined],
  ['in the work city', both, 'Marrakech', inMarrakech, undefined],
  ['in another open city', both, 'Marrakech', inRabat, 'other'],
  ['in a city not yet open', rabatClosed, 'Marrakech', inRabat, 'closed'],
  ['there, even as the work city', rabatClosed, 'Rabat', inRabat, 'closed'],
  ['in no known city', both, 'Marrakech', inCasablanca, undefined],
])('a pin %s', (_, zones, city, pin, issue) => {
  expect(pinIssue(zones, city, pin)?.kind).toBe(issue);
});

it('gives a place the nearest zone of its city, and none where a pin may not be', () => {
  const zoneOf = (city: string, pin: GeoPoint, multi = true) =>
    salonZoneFor(both, city, pin, multi)?.id;
  expect(zoneOf('Marrakech', inMarrakech)).toBe('gueliz-1');
  expect(zoneOf('Marrakech', inRabat)).toBeUndefined();
  // Casablanca is nearer to Rabat.
  expect(zoneOf('Marrakech', inCasablanca)).toBe('gueliz-1');
  expect(zoneOf('Marrakech', inCasablanca, false)).toBe('agdal-1');
});

it('finds the work city: of the salon, of the pin, of what is covered, else the first', () => {
  const stored = { zones: both, salonZoneId: null, firstPin: null, zoneIds: [] };
  expect(derivedCity({ ...stored, salonZoneId: 'agdal-1', firstPin: inMarrakech })).toBe('Rabat');
  expect(derivedCity({ ...stored, firstPin: inRabat, zoneIds: ['gueliz-1'] })).toBe('Rabat');
  expect(derivedCity({ ...stored, firstPin: inCasablanca, zoneIds: ['agdal-1'] })).toBe('Rabat');
  expect(derivedCity(stored)).toBe('Marrakech');

  expect(openWorkCity('Rabat', CITIES)).toBe('Rabat');
  expect(openWorkCity('Rabat', openCities([marrakech]))).toBe('Marrakech');
  expect(openWorkCity('Marrakech', openCities([rabat]))).toBe('Rabat');
  expect(openWorkCity('Rabat', [])).toBe('Marrakech');
});

it.each([
  ['3 rue Verte', '5 avenue Hassan II', '3 rue Verte', 'kept'],
  [' 3 rue Verte ', '3 rue Verte', ' 3 rue Verte ', null],
  ['3 rue Verte', null, '3 rue Verte', null],
  [' ', null, ' ', 'unread'],
  ['', ` ${'a'.repeat(250)}`, 'a'.repeat(200), 'read'],
])('the field "%s" and %s read on the map', (line, read, expected, note) => {
  expect(addressFromMap(line, read)).toEqual({ line: expected, note });
});
