import type { Professional } from '@/core/api/records';
import type { GeoPoint } from '@/core/domain/types';
import type { PickerPoint } from '@/market/map/LocationPicker';

/** In kilometres, of a professional who has not said. */
const DEFAULT_RADIUS = 5;

type Degrees = number | null | undefined;

function pinAt(latitude: Degrees, longitude: Degrees): PickerPoint | null {
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return null;
  return { latitude, longitude, accuracy_m: null };
}

/** Where the professional receives clients. */
export const salonPin = ({ salon_latitude, salon_longitude }: Professional): PickerPoint | null =>
  pinAt(salon_latitude, salon_longitude);

/** From where the professional sets off: from their own place until they say otherwise. */
function basePin(professional: Professional): PickerPoint | null {
  const { base_latitude, base_longitude, salon_latitude, salon_longitude } = professional;
  // Unread, not unset: another point in its place would be saved over it.
  if (base_latitude === undefined) return null;
  return pinAt(base_latitude ?? salon_latitude, base_longitude ?? salon_longitude);
}

/** From where and how far, as the forms hold it. */
export const areaOf = (professional: Professional) => ({
  pin: basePin(professional),
  km: professional.travel_radius_km ?? DEFAULT_RADIUS,
});

/** The same, as it is stored. */
export const travelArea = ({ latitude, longitude }: GeoPoint, km: number) => ({
  base_latitude: latitude,
  base_longitude: longitude,
  travel_radius_km: km,
});
