import type { QueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';

import { afterLaunch } from './afterLaunch';
import type { CallServices, NotificationTapExtras, TapReader } from './CallServices';
import { openCallScreen } from './openCallScreen';
import { openRelance } from './openRelance';

export interface NotificationTap {
  type: string;
  bookingId: string | null;
  /** The button that was pressed. */
  action: string;
  extras: NotificationTapExtras;
}

export function openNotificationTap(
  { type, bookingId, action, extras }: NotificationTap,
  calls: CallServices,
  queryClient: QueryClient,
  reader: TapReader,
): void {
  const { waitlist, arrival, callId } = extras;
  if (type === 'waitlist_slot_free' && waitlist) {
    const { salon, ...slot } = waitlist;
    const params = { ...slot, ...(salon && { mode: 'salon' }) };
    afterLaunch(() => router.push({ pathname: '/booking/new', params }));
    return;
  }
  if (type === 'pro_relance' || type === 'waitlist_slot_free') {
    void openRelance(extras);
    return;
  }

  const route = calls.notificationRoute(type, bookingId, action, reader.isPro);
  if (route.kind === 'arrival') {
    const arrived = arrival ?? { clientId: null, salonId: null };
    afterLaunch(() => void calls.openArrivalTap(queryClient, arrived, reader));
  } else if (route.kind === 'pro') {
    afterLaunch(() => void calls.openProTap(queryClient, type, bookingId));
  } else if (!bookingId) {
    return;
  } else if (route.kind === 'client') {
    afterLaunch(() => calls.openClientTap(type, bookingId));
  } else if (route.kind === 'call-decline') {
    void calls.declineCall(bookingId);
  } else if (route.kind === 'call-open') {
    // At once: the caller is waiting.
    const tap = calls.callTap(bookingId, calls.nativeCallAnswered(), route.answer, callId);
    if (tap.kind === 'open') openCallScreen(tap.params);
  }
}
