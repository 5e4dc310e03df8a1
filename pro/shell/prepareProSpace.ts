import type { QueryClient } from '@tanstack/react-query';

/** Loads the space and what it opens with, while the way into it is still being animated. */
export async function prepareProSpace(queryClient: QueryClient): Promise<void> {
  // A failure shows when the space itself loads.
  void import('./ProSpace').catch(() => {});
  const { proQueries } = await import('@/pro/kit');
  void queryClient.prefetchQuery(proQueries.dossier());
  void queryClient.prefetchQuery(proQueries.bookings());
}
