import { queryOptions, useQueryClient } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { ClientDuplicate } from '@/core/api/records';
import { useLang, type SaveRunner } from '@/pro/kit';

import { clientsText } from './clientsText';

/** Pairs of records that may be one person. */
export const duplicatesQuery = () =>
  queryOptions({ queryKey: ['pro', 'duplicates'], queryFn: () => api.salon.duplicates() });

export const mergeOf = ({ merge }: ClientDuplicate) => `merge-${merge.id}`;

/** Folds one record of a pair into the other, for good. */
export function useMergeClients({ run }: SaveRunner): (pair: ClientDuplicate) => void {
  const queryClient = useQueryClient();
  const { lang } = useLang();

  const merge = async ({ keep, merge: gone }: ClientDuplicate) => {
    await api.salon.mergeClients(keep.id, gone.id);
    // Whatever the next reading says or fails to say: that record cannot be merged again.
    queryClient.setQueryData(duplicatesQuery().queryKey, (pairs) =>
      pairs?.filter((pair) => pair.keep.id !== gone.id && pair.merge.id !== gone.id),
    );
  };
  return (pair) =>
    void run(mergeOf(pair), () => merge(pair), clientsText(lang).merged, pair.keep.name);
}
