/*
 * Turns an untrusted push payload into a checked call, works out how long it may still ring and
 * builds the route of its call screen. Wrappings are peeled off first, and only the innermost
 * value is validated, so each field check exists in one place. Unusable input gives null or 0
 * seconds instead of an error.
 */
import { UUID } from '@/core/domain/ids';
import { toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';

export const CALL_RING_SECONDS = 45;
export const CALL_RING_TIMEOUT_MS = CALL_RING_SECONDS * 1000;

export interface IncomingCallPush {
  kind: 'call_incoming' | 'call_end';
  callId: string;
  bookingId: string;
  callerName: string;
  /**
   * The epoch when the push names no time, so that `ringSecondsLeft` then gives 0 under any
   * present-day clock.
   */
  createdAt: string;
  video: boolean;
}

const MAX_WRAPPINGS = 3;

/** Reads a call push in any of the wrappings in which push services and systems hand it over. */
export function parseIncomingCallPush(payload: unknown): IncomingCallPush | null {
  let value = payload;
  for (let wrappings = 0; ; wrappings++) {
    const inner = unwrap(value);
    if (!inner) return readPush(value);
    // A fourth wrapping ends the search, which also bounds the work that a deeply nested payload
    // can cause.
    if (wrappings === MAX_WRAPPINGS) return null;
    value = inner.value;
  }
}

/** What one wrapping holds, or null when there is none. */
function unwrap(value: unknown): { value: unknown } | null {
  if (typeof value === 'string') {
    try {
      return { value: JSON.parse(value) as unknown };
    } catch {
      // Text that is no JSON counts as unwrapped; `readPush` then refuses it because it is no
      // object.
      return null;
    }
  }
  if (typeof value !== 'object' || value === null) return null;
  if ('kavo' in value) return { value: value.kavo };
  // Android adds an empty one to a push that has none.
  if ('dataString' in value && typeof value.dataString === 'string')
    return { value: value.dataString };
  // An object with `type` or `call_id` is the push itself, and its `data` is just one more member.
  if ('data' in value && !('type' in value) && !('call_id' in value)) return { value: value.data };
  return null;
}

function readPush(value: unknown): IncomingCallPush | null {
  if (typeof value !== 'object' || value === null) return null;
  const push = value as Readonly<Record<string, unknown>>;
  const { type: kind, call_id, booking_id, caller_name, created_at, video } = push;
  if (kind !== 'call_incoming' && kind !== 'call_end') return null;
  if (typeof call_id !== 'string' || !UUID.test(call_id)) return null;
  if (typeof booking_id !== 'string' || !UUID.test(booking_id)) return null;

  const name = typeof caller_name === 'string' ? caller_name.trim().slice(0, 60) : '';
  return {
    kind,
    callId: call_id.toLowerCase(),
    bookingId: booking_id.toLowerCase(),
    callerName: name || 'Kavo',
    createdAt:
      typeof created_at === 'string' && created_at ? created_at : '1970-01-01T00:00:00.000Z',
    video: video === true || video === 'true',
  };
}

export function ringSecondsLeft(createdAt: Instant, now: Instant = Date.now()): number {
  // An age of 44.2 seconds leaves 0.8, shown as 1. An unreadable time makes this NaN, which fails
  // the comparison below and gives 0.
  const left = CALL_RING_SECONDS - (toMs(now) - toMs(createdAt)) / 1000;
  return left > 0 ? Math.min(CALL_RING_SECONDS, Math.ceil(left)) : 0;
}

export interface IncomingCallRoute {
  pathname: '/call/[id]';
  params: { id: string; call: string; answer?: '1' };
}

export const incomingCallRoute = (
  push: Pick<IncomingCallPush, 'bookingId' | 'callId'>,
  answer: boolean,
): IncomingCallRoute => ({
  pathname: '/call/[id]',
  params: { id: push.bookingId, call: push.callId, ...(answer && { answer: '1' }) },
});

/** What to tell the backend when the phone's own call screen ends a call. */
export const nativeEndAction = (answered: boolean): 'hangup' | 'decline' =>
  answered ? 'hangup' : 'decline';
