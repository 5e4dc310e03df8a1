import { Query } from '@/shell/ui';

import type { BookingRequest } from './useBookingRequest';

/** Says which of the reads behind the request could not be renewed; what they gave still shows. */
export function RefreshFailures({ request }: { request: BookingRequest }) {
  const failed = request.neededReads.find(({ isError }) => isError);
  return failed ? <Query<unknown> query={failed}>{() => null}</Query> : null;
}
