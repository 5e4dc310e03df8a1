import { plainStorage } from '@/platform/plainStorage';

import type { OriginPoint } from './ZoneContext';

const ZONE_KEY = 'app.zone';
const PLACE_KEY = 'app.place';
const POINT_KEY = 'app.point';
/** Written by earlier versions. */
const CITY_KEY = 'app.city';

export interface StoredPlace {
  zoneId: string | null;
  place: string | null;
  origin: OriginPoint | null;
}

/** A choice that cannot be stored still holds until the app closes. */
function store(key: string, value: string | null): void {
  const write = value === null ? plainStorage.removeItem(key) : plainStorage.setItem(key, value);
  write.catch(() => {});
}

export const storeZone = (id: string | null) => store(ZONE_KEY, id || null);
export const storePlace = (place: string | null) => store(PLACE_KEY, place);
export const storeOrigin = (origin: OriginPoint | null) =>
  store(POINT_KEY, origin && JSON.stringify(origin));

export const dropOldCity = () => store(CITY_KEY, null);

const read = (key: string): Promise<string | null> => plainStorage.getItem(key).catch(() => null);

export async function readStoredPlace(): Promise<StoredPlace> {
  const [zoneId, place, point] = await Promise.all([
    read(ZONE_KEY),
    read(PLACE_KEY),
    read(POINT_KEY),
  ]);
  // A zone counts only together with the place it was found for.
  return { zoneId: place === null ? null : zoneId, place, origin: parseOrigin(point) };
}

function parseOrigin(text: string | null): OriginPoint | null {
  if (text === null) return null;
  try {
    const point = JSON.parse(text) as Partial<OriginPoint> | null;
    const { latitude, longitude, source } = point ?? {};
    if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return null;
    return {
      latitude: latitude as number,
      longitude: longitude as number,
      source: source === 'gps' ? 'gps' : 'map',
    };
  } catch {
    return null;
  }
}
