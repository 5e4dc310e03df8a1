import { queryOptions, type QueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';

import { api } from '@/core/api/backend';
import type { SalonMembership } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';

/** Where the record of a client who has arrived stands: with the salon's owner, or with its team. */
export type ArrivalPlace =
  { kind: 'pro-client' | 'member-client'; id: string } | { kind: 'pro-list' | 'member-list' };

const memberships = () =>
  queryOptions({
    queryKey: ['salon-memberships-arrival'],
    queryFn: () => api.salon.memberships(),
    staleTime: MINUTE_MS,
  });

export interface Arrival {
  clientId: string | null | undefined;
  salonId: string | null | undefined;
}

interface ArrivalReader {
  /** Of their profile. */
  id: string | undefined;
  isPro: boolean;
}

export function arrivalPlace(
  { clientId, salonId }: Arrival,
  { id, isPro }: ArrivalReader,
  joined: readonly SalonMembership[],
): ArrivalPlace {
  // Owners who also work in their salon keep their own, fuller record.
  const isMember = joined.some(
    ({ salon_id, status }) => salon_id === salonId && salon_id !== id && status === 'active',
  );
  const side = isPro && !isMember ? 'pro' : 'member';
  return clientId ? { kind: `${side}-client`, id: clientId } : { kind: `${side}-list` };
}

/** Someone whose salons cannot be read counts as a member of none. */
export const placeFor = async (
  cache: QueryClient,
  arrival: Arrival,
  reader: ArrivalReader,
): Promise<ArrivalPlace> =>
  arrivalPlace(arrival, reader, await cache.fetchQuery(memberships()).catch(() => []));

export function pushPlace(place: ArrivalPlace): void {
  switch (place.kind) {
    case 'pro-client':
      return router.push({ pathname: '/pro-espace/client/[id]', params: { id: place.id } });
    case 'member-client':
      return router.push({ pathname: '/client-record', params: { id: place.id } });
    case 'member-list':
      return router.push('/salon');
    case 'pro-list':
    // The professionals' space, which is already shown.
  }
}
