import { createContext, use } from 'react';

import type { GeoPoint, Zone } from '@/core/domain/types';

import type { PositionFailure } from './findPosition';

/** From where salons are sorted: the phone's own position, or a point picked on the map. */
export interface OriginPoint extends GeoPoint {
  source: 'gps' | 'map';
}

export interface ZoneContext {
  zoneId: string | null;
  /** The address of the last position found; empty when it has none, null without a position. */
  place: string | null;
  located: boolean;
  origin: OriginPoint | null;
  phonePoint: GeoPoint | null;
  setZoneId: (id: string | null) => void;
  setOrigin: (point: GeoPoint | null) => void;
  /** Finds the phone, and with it the zone, the origin and the place. Never fails. */
  locate: (zones: readonly Zone[]) => Promise<'ok' | PositionFailure>;
  forgetPlace: () => void;
}

const ignore = () => {};

export const ZoneContext = createContext<ZoneContext>({
  zoneId: null,
  place: null,
  located: false,
  origin: null,
  phonePoint: null,
  setZoneId: ignore,
  setOrigin: ignore,
  locate: async () => 'unavailable',
  forgetPlace: ignore,
});

/** Where the client looks for services. */
export const useZone = (): ZoneContext => use(ZoneContext);
