import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { findPosition, type PositionFailure } from '@/market/place/findPosition';
import { useCity } from '@/market/place/useCity';
import { zoneForPoint } from '@/core/domain/geometry';
import type { GeoPoint, Zone } from '@/core/domain/types';

import { reverseGeocode } from './reverseGeocode';

export interface PickerPoint extends GeoPoint {
  /** Null when the point was placed by hand. */
  accuracy_m: number | null;
}

export interface PickerInput {
  value: PickerPoint | null;
  /** Where to look for the point's zone; none turns the search off. */
  zones: readonly Zone[];
  /** Both are null when the user removes the position. */
  onChange: (point: PickerPoint | null, zone: Zone | null) => void;
  /** Told the point's address, or null, once the map has come to rest. */
  onAddress?: (text: string | null) => void;
  /** The first centre without a value; otherwise that of the client's city. */
  start?: GeoPoint;
}

const STREET_ZOOM = 17;
const CITY_ZOOM = 13;
const OWN_POSITION_ZOOM = 18;
const ADDRESS_DELAY_MS = 600;

export function useLocationPicker(input: PickerInput) {
  const { city } = useCity();
  const { value, start } = input;
  // oxlint-disable-next-line syntax/restricted -- where the map opens.
  const [center, setCenter] = useState<GeoPoint>(value ?? start ?? city.center);
  const [zoom, setZoom] = useState(value ? STREET_ZOOM : CITY_ZOOM);
  const [locating, setLocating] = useState(false);
  const [failure, setFailure] = useState<PositionFailure | null>(null);
  const address = useAddressReader(input.onAddress);

  // Finding a position takes seconds, in which the caller may have drawn again or gone.
  const latest = useRef<PickerInput | null>(null);
  useLayoutEffect(() => {
    latest.current = input;
  });
  useLayoutEffect(() => () => void (latest.current = null), []);

  const moveTo = (point: PickerPoint) => {
    if (!latest.current) return;
    const { zones, onChange } = latest.current;
    setCenter(point);
    onChange(point, zoneForPoint(zones, point));
    address.read(point);
  };

  const useMyPosition = async (): Promise<void> => {
    setFailure(null);
    setLocating(true);
    const position = await findPosition('high');
    setLocating(false);
    if (typeof position === 'string') {
      setFailure(position);
      return;
    }
    setZoom(OWN_POSITION_ZOOM);
    moveTo({
      latitude: position.latitude,
      longitude: position.longitude,
      accuracy_m: position.accuracy_m === null ? null : Math.round(position.accuracy_m),
    });
  };

  return {
    // The value may also change elsewhere, and is what the pin stands for.
    center: value ?? center,
    zoom,
    setZoom,
    locating,
    failure,
    isReadingAddress: address.isReading,
    moveByHand: (point: GeoPoint) => moveTo({ ...point, accuracy_m: null }),
    useMyPosition,
    remove: () => {
      address.cancel();
      input.onChange(null, null);
    },
  };
}

export type LocationPickerState = ReturnType<typeof useLocationPicker>;

/** Reads one address after the last of several moves, and drops the answers for earlier ones. */
function useAddressReader(onAddress: PickerInput['onAddress']) {
  const [isReading, setReading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastRead = useRef(0);
  const latest = useRef(onAddress);
  useLayoutEffect(() => {
    latest.current = onAddress;
  });

  const stop = () => {
    clearTimeout(timer.current);
    lastRead.current += 1;
  };
  useEffect(() => stop, []);

  return {
    isReading,
    cancel: () => {
      stop();
      setReading(false);
    },
    read: (point: GeoPoint) => {
      if (!latest.current) return;
      stop();
      const read = lastRead.current;
      setReading(true);
      timer.current = setTimeout(() => {
        void reverseGeocode(point).then((text) => {
          if (lastRead.current !== read) return;
          setReading(false);
          latest.current?.(text);
        });
      }, ADDRESS_DELAY_MS);
    },
  };
}
