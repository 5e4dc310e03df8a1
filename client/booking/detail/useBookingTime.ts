import { useEffect, useEffectEvent, useState } from 'react';

import type { BookingBundle } from '@/core/api/records';
import { responseIsSoon } from '@/core/domain/bookingDeadlines';
import {
  canCustomerCancel,
  canCustomerReschedule,
  canReconfirm,
  canReview,
  withinReportWindow,
  type BookingRules,
} from '@/core/domain/bookingRules';
import { effectiveStatus } from '@/core/domain/bookingStatus';

const CHECK_MS = 10_000;

/** All that a booking's page shows and that changes by the clock alone. */
const shownAt = ({ booking, review }: BookingBundle, rules: BookingRules, now: number): string =>
  JSON.stringify([
    effectiveStatus(booking, now),
    responseIsSoon(booking.expires_at, now),
    canCustomerCancel(booking, rules, now),
    canCustomerReschedule(booking, rules, now),
    canReconfirm(booking, now),
    canReview(booking, review !== null, rules, now),
    withinReportWindow(booking.scheduled_end, now),
  ]);

/**
 * The time by which the page is drawn. It moves on only when the page would look different, and
 * only while the page is in front.
 */
export function useBookingTime(
  bundle: BookingBundle,
  rules: BookingRules,
  isVisible: boolean,
): number {
  const [drawnAt, setDrawnAt] = useState(Date.now);
  const check = useEffectEvent(() => {
    const now = Date.now();
    if (shownAt(bundle, rules, now) !== shownAt(bundle, rules, drawnAt)) setDrawnAt(now);
  });
  useEffect(() => {
    if (!isVisible) return;
    // Much may have changed while another screen was in front.
    const first = setTimeout(() => check());
    const timer = setInterval(() => check(), CHECK_MS);
    return () => {
      clearTimeout(first);
      clearInterval(timer);
    };
  }, [isVisible]);
  return drawnAt;
}
