import type { LocationMode } from '@/market/place/locationMode';
import { placeHasChoice, placeIsMap, placeOf } from '@/core/domain/places';
import type { Service } from '@/core/domain/types';

export interface ServicePlace {
  mode: LocationMode;
  /** Whether the client can change the mode. */
  hasChoice: boolean;
  /** Whether "at home" means a point on the map. */
  isMeetingPoint: boolean;
  /** Whether "in a salon" means wherever the professional works, such as a gym. */
  isProPlace: boolean;
}

/** Where the service takes place, as far as the client's wish and the salons allow. */
export function servicePlace(
  service: Pick<Service, 'location_type' | 'salon_available'>,
  wanted: LocationMode,
  hasSalons: boolean,
): ServicePlace {
  const type = placeOf(service);
  const hasChoice = placeHasChoice(type) && hasSalons;
  return {
    mode: type === 'pro' ? 'salon' : hasChoice ? wanted : 'home',
    hasChoice,
    isMeetingPoint: placeIsMap(type),
    isProPlace: type === 'pro' || type === 'pro_or_map',
  };
}
