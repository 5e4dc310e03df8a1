import { ApiError } from '@/core/domain/errors';

/** The server may answer with another state than the one asked for: that is no success. */
export function asAsked<Row>(row: Row, isAsked: (row: Row) => boolean): Row {
  if (!isAsked(row)) throw new ApiError('INVALID_TRANSITION');
  return row;
}
