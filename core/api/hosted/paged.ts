import type { SupabaseClient } from '@supabase/supabase-js';

import type { SearchRequest } from '@/core/api/records';
import { pageBounds, searchTerm, toPage, type Page } from '@/core/domain/paging';
import { hostedError } from './run';

/** A read of whole rows that can still be filtered. */
export type RowsQuery = ReturnType<ReturnType<SupabaseClient['from']>['select']>;

/** The service refuses a page that begins after the last row. */
const PAST_THE_END = 'PGRST103';

/** One page of a query that asks for an exact count; past the end, the last page. */
export async function paged<Row>(
  query: () => RowsQuery,
  searched: readonly string[],
  request: SearchRequest,
): Promise<Page<Row>> {
  const { page, pageSize, from, to } = pageBounds(request);
  // The term has lost all that means something in a filter, so it can stand in one.
  const term = searchTerm(request.search);
  const matches = searched.map((column) => `${column}.ilike.%${term}%`).join(',');

  const read = async (first: number, last: number) => {
    const { data, error, count, status } = await (term ? query().or(matches) : query()).range(
      first,
      last,
    );
    if (error && error.code !== PAST_THE_END) throw hostedError(error, status);
    return error ? null : { rows: data as Row[], total: count ?? 0 };
  };

  const asked = await read(from, to);
  // The refusal does not tell how many rows there are.
  const total = (asked ?? (await read(0, 0)))?.total ?? 0;
  const result = toPage(asked?.rows ?? [], total, page, pageSize);
  return page > result.pages && total > 0
    ? paged(query, searched, { ...request, page: result.pages })
    : result;
}
