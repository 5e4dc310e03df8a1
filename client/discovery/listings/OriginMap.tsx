import { useState } from 'react';

import { LocationPicker, type LocationPickerProps } from '@/market/map/LocationPicker';
import type { GeoPoint } from '@/core/domain/types';

export interface OriginMapProps extends Pick<LocationPickerProps, 'privacyText' | 'confirmLabel'> {
  origin: GeoPoint | null;
  onPick: (origin: GeoPoint) => void;
  onRemove: () => void;
}

/** A map for the point from which the distance to salons is measured. */
export function OriginMap({ origin, onPick, onRemove, ...texts }: OriginMapProps) {
  const [pin, setPin] = useState(origin);
  const movePin = (point: GeoPoint | null) => {
    setPin(point);
    // Taking the position back is not a choice that waits for the confirm button.
    if (!point) onRemove();
  };
  return (
    <LocationPicker
      {...texts}
      value={pin && { ...pin, accuracy_m: null }}
      zones={[]}
      onChange={movePin}
      onConfirm={onPick}
    />
  );
}
