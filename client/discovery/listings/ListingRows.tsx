import type { ReactNode } from 'react';

import type { Listing } from './useProListings';
import { Query } from '@/shell/ui';

export interface ListingRowsProps<Row> {
  listing: Listing<Row>;
  /** Only when there is really nobody: a list that could not be read says so. */
  empty: ReactNode;
  children: (rows: Row[]) => ReactNode;
}

export function ListingRows<Row>({ listing, empty, children }: ListingRowsProps<Row>) {
  const { rows, pending, error, refetch } = listing;
  const query = {
    isPending: pending,
    isError: error !== null,
    error,
    data: error && rows.length === 0 ? undefined : rows,
    refetch,
  };
  return <Query query={query}>{(found) => (found.length === 0 ? empty : children(found))}</Query>;
}
