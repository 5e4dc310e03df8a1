import type { BookingCall, CallAction, CallContext, CallSignal } from '@/core/api/records';

export interface CallSession {
  userId: string;
  accessToken: string;
  refreshToken: string;
}

/**
 * Calls on the hosted service, past the backend contract: the demo has none. Its operations fail
 * with an error whose message begins with a code; `tell` never fails.
 */
export interface CallService {
  /** Null when nobody is signed in. Renewed first when it has run out. */
  session: () => Promise<CallSession | null>;
  context: (bookingId: string) => Promise<CallContext>;
  /** Not knowing stops nobody. */
  isPeerReachable: (bookingId: string) => Promise<boolean>;
  start: (bookingId: string, video: boolean) => Promise<BookingCall>;
  /** Declines only what still rings: a call that was answered on another device goes on. */
  update: (callId: string, action: CallAction) => Promise<void>;
  /** The same for what needs no answer. */
  tell: (callId: string, action: CallAction) => Promise<void>;
  status: (callId: string) => Promise<BookingCall['status'] | null>;
  isRinging: (callId: string) => Promise<boolean>;
  sendSignal: (callId: string, kind: CallSignal['kind'], payload: object) => Promise<void>;
  /** Oldest first. */
  signals: (callId: string) => Promise<CallSignal[]>;

  /** `onReady` comes whenever changes begin to arrive: what came before must then be read. */
  watchCall: (callId: string, listeners: CallListeners) => StopWatching;
  watchStatus: (callId: string, onStatus: (status: string) => void) => StopWatching;
  /** The call that rings for this user about one booking, now or later. */
  watchIncoming: (
    bookingId: string,
    userId: string,
    onCall: (call: BookingCall) => void,
  ) => StopWatching;
  /**
   * The call that rings for this user, then every change of one, with the service's own time of it.
   * For what rang before, that is this phone's.
   */
  watchRings: (
    userId: string,
    onChange: (call: Partial<BookingCall>, changedAt: string) => void,
  ) => StopWatching;
}

export interface CallListeners {
  onSignal: (signal: CallSignal) => void;
  onChange: (call: BookingCall) => void;
  onReady: () => void;
}

export type StopWatching = () => void;
