import type { QueryClient } from '@tanstack/react-query';

import type { PushData } from '@/platform/types';

/**
 * What the root needs of calls and notifications, which stand above it: `routes/_layout.tsx` hands
 * them in. The names are those of the functions in `calls/`, so that module fits as it is.
 */
export interface CallServices {
  listenNotificationsReceived: (onPush: (data: PushData) => void) => StopListening;
  /** Also tells of the tap that started the app. */
  listenNotificationTaps: (onTap: NotificationTapListener) => StopListening;
  notificationRoute: (
    type: string,
    bookingId: string | null,
    action: string,
    isPro: boolean,
  ) => TapRoute;
  openProTap: (cache: QueryClient, type: string, bookingId: string | null) => Promise<boolean>;
  openClientTap: (type: string, bookingId: string) => boolean;
  openArrivalTap: (cache: QueryClient, arrival: ArrivalTap, reader: TapReader) => Promise<void>;
  callTap: (
    bookingId: string,
    nativeAnswered: boolean,
    answer: boolean,
    callId: string | null,
  ) => CallTap;
  declineCall: (bookingId: string) => Promise<void>;
  nativeCallAnswered: () => boolean;
  nativeCallInProgress: () => boolean;
  /** Whether restarting the app now would cut a call. */
  reloadBlocked: (callBusy: boolean) => boolean;
}

type StopListening = () => void;

export type NotificationTapListener = (
  type: string,
  bookingId: string | null,
  action: string,
  extras: NotificationTapExtras,
) => void;

/** A client who has checked in at a salon. */
export interface ArrivalTap {
  clientId: string | null;
  salonId: string | null;
}

/** Who tapped. */
export interface TapReader {
  id: string | undefined;
  isPro: boolean;
}

export interface NotificationTapExtras {
  professionalId: string | null;
  slug: string | null;
  /** A slot that has become free. */
  waitlist: { offerId: string; serviceId: string; day: string; salon: boolean } | null;
  arrival: ArrivalTap | null;
  /** Of a call that rings. */
  callId: string | null;
}

export type TapRoute =
  | { kind: 'relance' | 'waitlist' | 'call-decline' | 'arrival' | 'pro' | 'client' | 'none' }
  | { kind: 'call-open'; answer: boolean };

export type CallTap =
  { kind: 'skip' } | { kind: 'open'; params: { id: string; call?: string; answer?: '1' } };
