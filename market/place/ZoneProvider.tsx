import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { onOwnerForgotten } from '@/account/session/forgetOwner';
import { zoneForPoint } from '@/core/domain/geometry';
import type { GeoPoint, Zone } from '@/core/domain/types';
import { phoneLocation } from '@/platform/phoneLocation';
import type { ReadAddress } from '@/platform/types';

import { findPosition, readAddress } from './findPosition';
import { placeQueries } from './placeQueries';
import {
  dropOldCity,
  readStoredPlace,
  storeOrigin,
  storePlace,
  storeZone,
  type StoredPlace,
} from './storedPlace';
import { ZoneContext, type OriginPoint } from './ZoneContext';

const nowhere: StoredPlace = { zoneId: null, place: null, origin: null };

const LAST_KNOWN_MAX_AGE_MS = 600_000;

export function ZoneProvider({ children }: { children: ReactNode }) {
  const [chosen, setChosen] = useState(nowhere);
  const [phonePoint, setPhonePoint] = useState<GeoPoint | null>(null);
  const hasChosen = useRef(false);

  const [actions] = useState(() => {
    const choose = (choice: Partial<StoredPlace>) => {
      hasChosen.current = true;
      setChosen((current) => ({ ...current, ...choice }));
    };
    const setZoneId = (id: string | null) => {
      choose({ zoneId: id });
      storeZone(id);
    };
    const setOriginPoint = (origin: OriginPoint | null) => {
      choose({ origin });
      storeOrigin(origin);
    };
    const setPlace = (place: string | null) => {
      choose({ place });
      storePlace(place);
    };

    return {
      setZoneId,
      setOrigin: (point: GeoPoint | null) => setOriginPoint(point && originAt(point, 'map')),
      forgetPlace: () => {
        setZoneId(null);
        setOriginPoint(null);
        setPlace(null);
      },
      locate: async (zones: readonly Zone[]) => {
        const position = await findPosition('balanced');
        if (typeof position === 'string') return position;
        setZoneId(zoneForPoint(zones, position)?.id ?? null);
        setOriginPoint(originAt(position, 'gps'));
        setPhonePoint(pointOf(position));
        setPlace(placeText(await readAddress(position)));
        return 'ok' as const;
      },
    };
  });

  useEffect(() => {
    dropOldCity();
    void silentPosition().then((point) => {
      if (point) setPhonePoint((current) => current ?? point);
    });
    void readStoredPlace().then((stored) => {
      // What the user chose meanwhile is newer than what the last run left.
      if (hasChosen.current) return;
      setChosen(stored);
      if (stored.zoneId === null) storeZone(null);
    });
  }, []);

  useEffect(() => onOwnerForgotten(actions.forgetPlace), [actions]);

  const { place, origin } = chosen;
  // A remembered zone may have been closed since, and nobody offers anything there.
  const { data: zones } = useQuery({ ...placeQueries.zones(), enabled: chosen.zoneId !== null });
  const isClosed = zones !== undefined && !zones.some(({ id }) => id === chosen.zoneId);
  const zoneId = isClosed ? null : chosen.zoneId;
  const context = useMemo<ZoneContext>(
    () => ({ zoneId, place, located: place !== null, origin, phonePoint, ...actions }),
    [zoneId, place, origin, phonePoint, actions],
  );
  return <ZoneContext value={context}>{children}</ZoneContext>;
}

const pointOf = ({ latitude, longitude }: GeoPoint): GeoPoint => ({ latitude, longitude });

const originAt = (point: GeoPoint, source: OriginPoint['source']): OriginPoint => ({
  ...pointOf(point),
  source,
});

const placeText = (address: ReadAddress | null): string =>
  [address?.street, address?.streetNumber].filter(Boolean).join(' ') || address?.name || '';

/** The phone's position, when that takes no question to the user. */
async function silentPosition(): Promise<GeoPoint | null> {
  try {
    if (!(await phoneLocation.isAllowed())) return null;
    const position =
      (await phoneLocation.lastKnown(LAST_KNOWN_MAX_AGE_MS)) ??
      (await phoneLocation.current('balanced'));
    return pointOf(position);
  } catch {
    return null;
  }
}
