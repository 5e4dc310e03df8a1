import { randomUUID } from 'node:crypto';

import type { BookingCall, CallAction, CallContext, CallSignal } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

import type { StandInBackend } from '../standInBackend';
import type { Procedure } from './procedures';

interface OfBooking {
  p_booking_id: string;
}

/** Lets people of the stand-in service call each other. Answers the calls so far. */
export function answerCalls({ store, write, procedures }: StandInBackend): BookingCall[] {
  const calls: BookingCall[] = [];
  let lastSignal = 0;

  const bookingOf = ({ p_booking_id }: OfBooking) => {
    const booking = store.bookings.find(({ id }) => id === p_booking_id);
    if (!booking) throw new ApiError('BOOKING_NOT_FOUND');
    return booking;
  };
  const isOpen = ({ status }: BookingCall) => status === 'ringing' || status === 'active';
  const currentOf = ({ p_booking_id }: OfBooking) =>
    calls.findLast((call) => call.booking_id === p_booking_id && isOpen(call)) ?? null;
  const change = (call: BookingCall, fields: Partial<BookingCall>) => {
    write('booking_calls', { ...Object.assign(call, fields) });
  };

  const act: Record<CallAction, (call: BookingCall) => void> = {
    ring: (call) => {
      if (!call.ringing_at) change(call, { ringing_at: new Date().toISOString() });
    },
    answer: (call) => {
      if (call.status !== 'ringing') throw new ApiError('CALL_ENDED');
      change(call, { status: 'active' });
    },
    decline: (call) => change(call, { status: 'declined' }),
    hangup: (call) => change(call, { status: call.status === 'active' ? 'ended' : 'missed' }),
  };

  Object.assign(procedures, {
    call_context: async (given: OfBooking, _api, userId): Promise<CallContext> => {
      const booking = bookingOf(given);
      const isClient = booking.customer_id === userId;
      const peer = store.profile(isClient ? booking.professional_id : booking.customer_id);
      return {
        call: currentOf(given),
        can_call: true,
        role: isClient ? 'customer' : 'professional',
        peer_name: peer?.first_name ?? '',
        service_name: booking.service_name,
        scheduled_start: booking.scheduled_start,
      };
    },
    call_peer_reachable: async () => true,
    start_call: async (given: OfBooking & { p_video?: boolean }, _api, userId) => {
      const { customer_id, professional_id } = bookingOf(given);
      if (currentOf(given)) throw new ApiError('CALL_BUSY');
      const call: BookingCall = {
        id: randomUUID(),
        booking_id: given.p_booking_id,
        caller_id: userId,
        callee_id: userId === customer_id ? professional_id : customer_id,
        status: 'ringing',
        video: given.p_video === true,
        ringing_at: null,
        created_at: new Date().toISOString(),
      };
      calls.push(call);
      write('booking_calls', { ...call });
      return call;
    },
    update_call: async (given: { p_call_id: string; p_action: CallAction }) => {
      const call = calls.find(({ id }) => id === given.p_call_id);
      // What is over never changes again.
      if (call && (isOpen(call) || given.p_action === 'answer')) act[given.p_action](call);
    },
    send_call_signal: async (
      given: { p_call_id: string; p_kind: CallSignal['kind']; p_payload: unknown },
      _api,
      userId,
    ) => {
      write('call_signals', {
        id: ++lastSignal,
        call_id: given.p_call_id,
        sender_id: userId,
        kind: given.p_kind,
        payload: given.p_payload,
      });
    },
  } satisfies Record<string, Procedure>);
  return calls;
}
