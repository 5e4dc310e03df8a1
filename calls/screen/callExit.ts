import type { CallContext } from '@/core/api/records';

export type CallExit =
  { kind: 'back' } | { kind: 'replace'; href: string; params?: Record<string, string> };

/** Where someone goes who leaves a call. */
export function callExit(
  role: CallContext['role'],
  target: 'chat' | 'booking',
  canGoBack: boolean,
  bookingId: string,
): CallExit {
  const params = { id: bookingId };
  if (target === 'booking' && role === 'customer') {
    return { kind: 'replace', href: '/booking/[id]', params };
  }
  if (canGoBack) return { kind: 'back' };
  return role === 'customer'
    ? { kind: 'replace', href: '/booking/messages/[id]', params }
    : { kind: 'replace', href: '/pro' };
}
