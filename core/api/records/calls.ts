export type CallStatus = 'ringing' | 'active' | 'ended' | 'declined' | 'missed';

/** A call between the two parties of a booking. Once it is over it never changes again. */
export interface BookingCall {
  id: string;
  booking_id: string;
  caller_id: string;
  callee_id: string;
  status: CallStatus;
  video: boolean;
  /** Since when it is heard on the other side. */
  ringing_at: string | null;
  created_at: string;
}

export type CallAction = 'ring' | 'answer' | 'decline' | 'hangup';

export interface CallContext {
  /** It may be over. */
  call: BookingCall | null;
  can_call: boolean;
  /** The reader's side of the booking. */
  role: 'customer' | 'professional';
  peer_name: string;
  service_name: string;
  scheduled_start: string | null;
}

export interface CallSignal {
  /** Grows with each signal. */
  id: number;
  call_id: string;
  sender_id: string;
  kind: 'offer' | 'answer' | 'ice';
  payload: unknown;
}
