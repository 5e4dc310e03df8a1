import type { CallService } from '@/calls/service';
import type { BookingCall } from '@/core/api/records';

type OpenCall = Pick<BookingCall, 'id' | 'status' | 'caller_id'>;

interface LeftCall {
  bookingId: string;
  /** The booking's call when the screen opened. */
  atOpening: Promise<OpenCall | null>;
  /** The one that the screen was opened to answer. */
  toAnswer: string | null;
}

export const openCall = async (
  service: Pick<CallService, 'context'> | null,
  bookingId: string,
): Promise<BookingCall | null> => (await service?.context(bookingId))?.call ?? null;

/**
 * Whether leaving the screen ends the call: one that was placed or answered there does. One that the
 * user was already in, on another device, goes on, and one that still rings for them too.
 */
export function endsWithScreen(
  current: OpenCall,
  atOpening: OpenCall | null,
  toAnswer: string | null,
  userId: string,
): boolean {
  const wasThere = atOpening?.id === current.id && current.id.toLowerCase() !== toAnswer;
  const rangForUser = atOpening?.status === 'ringing' && atOpening.caller_id !== userId;
  if (wasThere && !rangForUser) return false;
  return (
    current.status === 'active' || (current.status === 'ringing' && current.caller_id === userId)
  );
}

/** Hangs up what the screen has left behind. Never fails. */
export async function closeLeftCall(
  service: Pick<CallService, 'context' | 'session' | 'tell'> | null,
  { bookingId, atOpening, toAnswer }: LeftCall,
): Promise<void> {
  if (!service) return;
  const [current, session, before] = await Promise.all([
    openCall(service, bookingId).catch(() => null),
    service.session().catch(() => null),
    atOpening.catch(() => null),
  ]);
  if (current && session && endsWithScreen(current, before, toAnswer, session.userId)) {
    await service.tell(current.id, 'hangup');
  }
}
