import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useAuth } from '@/account/session';
import { appState } from '@/platform/appState';
import type { CallServices, NotificationTapListener } from './CallServices';
import { openNotificationTap } from './openNotificationTap';
import { bookingIdOfPush, refreshProBookings } from './proBookingPushes';

/** While someone is signed in: pushes refresh what is on screen, and tapped ones open theirs. */
export function useNotifications(calls: CallServices, ready: boolean): void {
  const queryClient = useQueryClient();
  const { profile } = useAuth();
  const isListening = ready && profile !== null;

  const openTap: NotificationTapListener = useEffectEvent((type, bookingId, action, extras) => {
    const reader = { id: profile?.id, isPro: profile?.role === 'professional' };
    openNotificationTap({ type, bookingId, action, extras }, calls, queryClient, reader);
  });

  useEffect(() => {
    if (!isListening) return;
    const stops = [
      calls.listenNotificationsReceived((data) => {
        const bookingId = bookingIdOfPush(data);
        if (bookingId) refreshProBookings(queryClient, bookingId);
      }),
      appState.subscribe((activity) => {
        if (activity === 'active') refreshProBookings(queryClient);
      }),
      calls.listenNotificationTaps((...tap) => openTap(...tap)),
    ];
    return () => stops.forEach((stop) => stop());
  }, [isListening, calls, queryClient]);
}
