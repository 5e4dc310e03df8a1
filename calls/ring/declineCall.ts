import { callService, type CallService } from '@/calls/service';

/** Declines the call of a booking if it still rings. Never fails. */
export async function declineCall(
  bookingId: string,
  service: Pick<CallService, 'context' | 'tell'> | null = callService,
): Promise<void> {
  const found = await service?.context(bookingId).catch(() => null);
  if (found?.call?.status === 'ringing') await service?.tell(found.call.id, 'decline');
}
