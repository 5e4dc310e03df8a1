import { queryOptions } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { AgendaBlock } from '@/core/api/records';
import { DAY_MS } from '@/core/domain/instants';

import { dayBounds } from './rules';

export const agendaQueries = {
  /** The beginning of the keys of all days. */
  allBlocks: ['pro', 'blocks'],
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
  /** What was paid for an appointment taken outside the app; a day later, perhaps. */
  blockSales: ({ id, starts_at, ends_at }: AgendaBlock) =>
    queryOptions({
      queryKey: ['pro', 'blockSales', id, starts_at, ends_at],
      queryFn: () =>
        api.pro.listBlockSales(
          new Date(Date.parse(starts_at) - DAY_MS).toISOString(),
          new Date(Date.parse(ends_at) + DAY_MS).toISOString(),
        ),
    }),
};
