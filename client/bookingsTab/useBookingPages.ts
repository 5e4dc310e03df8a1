import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { bookingQueries, type BookingSegment } from '@/client/bookings/bookingQueries';
import type { BookingListRow } from '@/client/cards/isToRate';

/** The client's bookings of one segment, as far as they were read. */
export function useBookingPages(segment: BookingSegment) {
  const pages = useInfiniteQuery(bookingQueries.page(segment));
  const rows = useMemo(() => {
    // A booking made or ended meanwhile shifts the pages: a row may come twice.
    const byId = new Map<string, BookingListRow>();
    for (const page of pages.data?.pages ?? []) {
      for (const row of page.rows) if (!byId.has(row.id)) byId.set(row.id, row);
    }
    return [...byId.values()];
  }, [pages.data]);
  return { pages, rows };
}

export type BookingPages = ReturnType<typeof useBookingPages>['pages'];
