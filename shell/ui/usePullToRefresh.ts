import { useState } from 'react';

/**
 * For a `Screen` or a `RefreshControl`: shows its indicator after a pull alone. For any other
 * reading, an iPhone would shift the page to make room for it while someone reads or types.
 */
export function usePullToRefresh(refetch: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    void refetch().finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
