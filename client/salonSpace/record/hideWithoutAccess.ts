import { toApiError } from '@/core/domain/errors';
import type { QueryState } from '@/shell/ui';

/**
 * What was read stays on the screen when a refresh fails, but not once the salon has taken away the
 * right to read it: the record then looks absent.
 */
export function hideWithoutAccess<Data>(query: QueryState<Data>): QueryState<Data> {
  const { isPending, isError, error, data, refetch } = query;
  const isHidden = isError && toApiError(error).code === 'NOT_FOUND';
  return { isPending, isError, error, data: isHidden ? undefined : data, refetch };
}
