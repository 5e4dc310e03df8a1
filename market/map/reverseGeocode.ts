import { readAddress } from '@/market/place/findPosition';
import { formatGeocodedAddress } from '@/core/domain/placeDetails';
import type { GeoPoint } from '@/core/domain/types';

/** One line of address; null where the phone cannot tell. Never fails. */
export async function reverseGeocode(point: GeoPoint): Promise<string | null> {
  const address = await readAddress(point);
  return (
    address &&
    formatGeocodedAddress({ ...address, district: address.district || address.subregion })
  );
}
