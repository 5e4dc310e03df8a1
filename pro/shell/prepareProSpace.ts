import type { QueryClient } from '@tanstack/react-query';

import { lateCode } from '@/platform/lateCode';

/** Loads the space and what it opens with, while the way into it is still being animated. */
export async function prepareProSpace(queryClient: QueryClient): Promise<void> {
  const { readAhead } = await lateCode(() => import('./proCode'));
  readAhead(queryClient);
}
