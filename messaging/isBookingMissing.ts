import type { UseQueryResult } from '@tanstack/react-query';

import { toApiError } from '@/core/domain/errors';

/** The booking of a chat is gone, or somebody else's: asking again would not help. */
export const isBookingMissing = ({ data, error }: Pick<UseQueryResult, 'data' | 'error'>) =>
  data === null || (error !== null && toApiError(error).code === 'BOOKING_NOT_FOUND');
