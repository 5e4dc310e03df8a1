import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { MINUTE_MS } from '@/core/domain/instants';
import type { Zone } from '@/core/domain/types';
import { placeQueries } from '@/market/place/placeQueries';
import { ErrorState } from '@/shell/ui';

const noZones: readonly Zone[] = [];

/** Gives a panel the zones, none while they load; without them it can't judge a place. */
export function ZonesLoaded({ children }: { children: (zones: readonly Zone[]) => ReactNode }) {
  const { data, error, refetch } = useQuery({
    ...placeQueries.zones(),
    staleTime: 10 * MINUTE_MS,
  });
  if (error && !data) return <ErrorState error={error} onRetry={() => void refetch()} />;
  return children(data ?? noZones);
}
