import { useQuery } from '@tanstack/react-query';

import type { BookingSeries } from '@/core/api/records';
import { proQueries } from '@/pro/kit';

const POLL_MS = 30_000;

/** The professional's bookings; `live` for a screen on which a client's step must appear by itself. */
export const useProBookings = ({ live = false }: { live?: boolean } = {}) =>
  useQuery({ ...proQueries.bookings(), refetchInterval: live && POLL_MS });

const noSeries: BookingSeries[] = [];

/** Empty while they are not read: a booking is complete without its series. */
export const useMySeries = (): BookingSeries[] => useQuery(proQueries.series()).data ?? noSeries;

/** Unread messages by booking; one without any is absent. */
export const useUnread = () => useQuery({ ...proQueries.unread(), refetchInterval: POLL_MS });
