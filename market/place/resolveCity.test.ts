import { CITIES, type CityId } from '@/core/domain/cities';
import type { GeoPoint } from '@/core/domain/types';

import { resolveCity } from './resolveCity';

const aZone = (id: string, city: string, is_active = true) => ({ id, city, is_active });
const marrakech = aZone('gueliz', 'Marrakech');
const rabat = aZone('agdal', 'Rabat');
const both = [marrakech, rabat, aZone('old row', 'rabat'), aZone('elsewhere', 'Fès')];
const inRabat = CITIES[1]?.center ?? null;
const atSea: GeoPoint = { latitude: 33, longitude: -12 };

it.each<[string, ReturnType<typeof aZone>[], GeoPoint | null, string | null, CityId]>([
  ['nothing loaded', [], inRabat, 'agdal', 'Marrakech'],
  ['only Rabat open', [rabat, aZone('closed', 'Marrakech', false)], null, null, 'Rabat'],
  ['phone in Rabat', both, inRabat, 'gueliz', 'Rabat'],
  ['phone in no city', both, atSea, 'agdal', 'Marrakech'],
  ['address in Rabat', both, null, 'agdal', 'Rabat'],
  ['address zone written otherwise', both, null, 'old row', 'Rabat'],
  ['address in an unknown city', both, null, 'elsewhere', 'Marrakech'],
  ['neither phone nor address', both, null, null, 'Marrakech'],
])('%s', (_case, zones, phone, addressZone, expected) => {
  expect(resolveCity(zones, phone, addressZone)).toBe(expected);
});
