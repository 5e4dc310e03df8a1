import { queryOptions } from '@tanstack/react-query';

import { getTrip } from '@/core/trip/tripApi';

export const tripQueries = {
  /** The professional's way to the client, as both of them see it. */
  trip: (bookingId: string) =>
    queryOptions({ queryKey: ['trip', bookingId], queryFn: () => getTrip(bookingId) }),
};
