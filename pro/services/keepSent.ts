import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * Puts what was sent of a custom offer or own service into its list. Reading that again may take long, or
 * fail, and what is taken back would look unchanged.
 */
export const keepSent = (client: QueryClient, queryKey: QueryKey, id: string, input: object) =>
  client.setQueryData<{ id: string }[]>(queryKey, (list) =>
    list?.map((one) => (one.id === id ? { ...one, ...input, status: 'pending' } : one)),
  );
