import { useState } from 'react';

import { cityForPoint, cityOf, zonesOfCity, type CityId } from '@/core/domain/cities';
import type { GeoPoint, Zone } from '@/core/domain/types';
import type { PickerPoint } from '@/market/map/LocationPicker';
import { useCity } from '@/market/place/useCity';

import { derivedCity, openWorkCity, pinIssue, salonZoneFor, type PinIssue } from './workCity';

export interface WorkCity {
  city: CityId;
  choose: (id: CityId) => void;
  /** More than one city is open. */
  multi: boolean;
  issue: PinIssue | null;
  /** Where the map opens without a pin. */
  start?: GeoPoint;
  /** Of the city. */
  zones: readonly Zone[];
  /** Of a place at the pin that receives clients. */
  salonZone: () => Zone | null;
}

/** The city of a panel's map: as stored until the professional chooses another. */
export function useWorkCity(
  pin: PickerPoint | null,
  setPin: (pin: PickerPoint | null) => void,
  zones: readonly Zone[],
  salonZoneId: string | null = null,
  zoneIds: readonly string[] = [],
): WorkCity {
  const { open, multi } = useCity();
  const [firstPin] = useState(pin);
  const [chosen, setChosen] = useState<CityId | null>(null);

  const wanted = chosen ?? derivedCity({ zones, salonZoneId, firstPin, zoneIds });
  const city = openWorkCity(wanted, open);
  return {
    city,
    choose: (id) => {
      if (pin && cityForPoint(pin)?.id !== id) setPin(null);
      setChosen(id);
    },
    multi,
    issue: pinIssue(zones, city, pin),
    start: multi ? cityOf(city).center : undefined,
    zones: multi ? zonesOfCity(zones, city) : zones,
    salonZone: () => salonZoneFor(zones, city, pin, multi),
  };
}
