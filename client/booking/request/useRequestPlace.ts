import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { placeQueries } from '@/market/place/placeQueries';
import type { Address } from '@/core/api/records';

import type { ChangeDraft, RequestDraft } from './useRequestDraft';

export interface RequestPlace {
  addresses: readonly Address[];
  /** Where the professional comes; null in a salon, or as long as the client has no address. */
  address: Address | null;
  isReady: boolean;
}

/** The client's addresses, and the one chosen. One that was just added is chosen by itself. */
export function useRequestPlace(
  draft: RequestDraft,
  change: ChangeDraft,
  { inSalon, isSignedIn }: { inSalon: boolean; isSignedIn: boolean },
) {
  const read = useQuery({ ...placeQueries.addresses(), enabled: isSignedIn });
  const addresses = read.data ?? [];
  const address = inSalon
    ? null
    : (addresses.find(({ id }) => id === draft.addressId) ??
      addresses.find(({ is_default }) => is_default) ??
      addresses[0] ??
      null);

  const added = draft.addressesBefore
    ? addresses.find(({ id }) => !draft.addressesBefore?.includes(id))?.id
    : undefined;
  useEffect(() => {
    if (added) change({ addressId: added, addressesBefore: null });
  }, [added, change]);

  const place: RequestPlace = { addresses, address, isReady: inSalon || address !== null };
  return { place, read };
}
