import { useQuery } from '@tanstack/react-query';

import { useRules } from '@/market/settings/useSettings';
import type { ProBookingView } from '@/core/api/records';
import { canProStart } from '@/core/domain/bookingRules';
import { blocksSlot, effectiveStatus } from '@/core/domain/bookingStatus';
import { toMs } from '@/core/domain/instants';
import type { BookingStatus } from '@/core/domain/types';
import { useNow } from '@/shell/ui/useNow';

import { bookingLoyalty, useMySeries, useProCatalog } from '@/pro/kit';
import type { ProBookingDetail } from './BookingDetailContext';
import { detailQueries } from './detailQueries';
import { mainAction } from './mainAction';

const POLL_MS = 30_000;
const statusesWithExtras: readonly BookingStatus[] = ['in_progress', 'completed', 'disputed'];

type BookingFacts = Pick<
  ProBookingDetail,
  | 'now'
  | 'status'
  | 'rules'
  | 'isVisit'
  | 'series'
  | 'extras'
  | 'closure'
  | 'reward'
  | 'main'
  | 'canStart'
>;

/** What is known about a booking now, and what follows from it. */
export function useBookingFacts(booking: ProBookingView, embedded: boolean): BookingFacts {
  const { id } = booking;
  const now = useNow();
  const rules = useRules();
  const { isVisit } = useProCatalog();
  const { data: allSeries } = useMySeries();

  const closure = useQuery({
    ...detailQueries.closure(id),
    enabled: blocksSlot(booking.status) && toMs(booking.scheduled_start) <= now,
    refetchInterval: !embedded && POLL_MS,
  });
  const { data: extras = [] } = useQuery({
    ...detailQueries.extras(id),
    enabled: statusesWithExtras.includes(booking.status),
    // The client's answer must not depend on a notification: a refusal changes nothing else.
    refetchInterval: ({ state }) =>
      (state.data ?? []).some((extra) => extra.status === 'proposed') && POLL_MS,
  });

  const status = effectiveStatus(booking, now);
  const ended = now >= toMs(booking.scheduled_end);
  const canStart = canProStart(booking, now, rules.start_window_minutes);
  return {
    now,
    status,
    rules,
    isVisit: isVisit(booking.service_id),
    series: allSeries?.find((series) => series.booking_ids.includes(id)),
    extras,
    closure: closure.data,
    reward: bookingLoyalty(booking),
    canStart,
    main: mainAction({
      status: status === 'accepted' && ended && closure.isLoading ? 'loading' : status,
      ended,
      canAnswer: closure.data?.can_answer === true && closure.data.my_answer === null,
      canStart,
      salon: booking.location_mode === 'salon',
      awaitingCash: booking.payment?.status === 'awaiting_cash_declaration',
    }),
  };
}
