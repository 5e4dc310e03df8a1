import type { QueryClient } from '@tanstack/react-query';

/** Loads the space and what it opens with, while the way into it is still being animated. */
export async function prepareProSpace(queryClient: QueryClient): Promise<void> {
  const { readAhead } = await import('./proCode');
  readAhead(queryClient);
}
