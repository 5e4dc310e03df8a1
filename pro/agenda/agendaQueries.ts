import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

import { dayBounds } from './rules';

export const agendaQueries = {
  /** What the professional entered on these days, the last included. */
  blocks: (firstDay: string, lastDay: string) =>
    queryOptions({
      queryKey: ['pro', 'blocks', firstDay, lastDay],
      queryFn: () => {
        const [from] = dayBounds(firstDay);
        const [, to] = dayBounds(lastDay);
        return api.pro.listBlocks(new Date(from).toISOString(), new Date(to).toISOString());
      },
    }),
};
