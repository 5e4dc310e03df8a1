import type { ProListingRow } from '@/client/discovery/listings/proListingRows';

export type ListingSort = 'best' | 'price' | 'rating';

type SortedFields = Pick<ProListingRow, 'min_price_cents' | 'rating_avg' | 'rating_count'>;

/** Rows that a sort finds equal stay in the listing's own order, which is that of "best". */
export function sortListing<Row extends SortedFields>(
  rows: readonly Row[],
  sort: ListingSort,
): readonly Row[] {
  switch (sort) {
    case 'best':
      return rows;
    case 'price':
      return [...rows].sort((a, b) => a.min_price_cents - b.min_price_cents);
    case 'rating':
      return [...rows].sort((a, b) => ratingOf(b) - ratingOf(a) || b.rating_count - a.rating_count);
  }
}

/** Whoever has no review yet comes after the worst rated. */
const ratingOf = ({ rating_avg, rating_count }: SortedFields): number =>
  rating_count === 0 ? -1 : rating_avg;
