/** What a tapped notification opens. It knows no screen: `openTaps.ts` does. */
import type { NotificationType } from '@/core/api/records';

/** They open the booking's messages rather than the booking. */
export const CHAT_TYPES: readonly string[] = [
  'booking_message',
  'call_missed',
] satisfies NotificationType[];

/** They have a way of their own and are never a professional's or a client's ordinary booking. */
const OWN_WAY: readonly string[] = [
  'call_incoming',
  'pro_relance',
  'waitlist_slot_free',
] satisfies NotificationType[];

export const hasOwnWay = (type: string): boolean => OWN_WAY.includes(type);

const proPages: Partial<Record<string, string>> = {
  team_absence: '/pro/equipe',
  team_join_request: '/pro/equipe',
  team_assigned: '/pro/agenda',
  account_status: '/pro',
} satisfies Partial<Record<NotificationType, string>>;

/** The page of the professionals' space for a notification that names no booking. */
export const proPageOf = (type: string): string | undefined => proPages[type];

export type TapRoute =
  | { kind: 'relance' | 'waitlist' | 'call-decline' | 'arrival' | 'pro' | 'client' | 'none' }
  | { kind: 'call-open'; answer: boolean };

export function notificationRoute(
  type: string,
  bookingId: string | null,
  action: string,
  isPro: boolean,
): TapRoute {
  if (type === 'pro_relance') return { kind: 'relance' };
  if (type === 'waitlist_slot_free') return { kind: 'waitlist' };
  if (type === 'call_incoming') {
    if (!bookingId) return { kind: 'none' };
    if (action === 'decline') return { kind: 'call-decline' };
    return { kind: 'call-open', answer: action === 'answer' };
  }
  if (type === 'client_arrived') return { kind: 'arrival' };
  if (isPro) return { kind: 'pro' };
  return { kind: bookingId ? 'client' : 'none' };
}

export type CallTap =
  { kind: 'skip' } | { kind: 'open'; params: { id: string; call?: string; answer?: '1' } };

/**
 * Where a tap on a call leads. With the call's id the call screen answers by itself; without, the
 * user would have to answer once more there.
 */
export function callTap(
  bookingId: string,
  nativeAnswered: boolean,
  answer: boolean,
  callId: string | null = null,
): CallTap {
  // The phone's own call screen has opened ours already.
  if (nativeAnswered) return { kind: 'skip' };
  const params = {
    id: bookingId,
    ...(callId && { call: callId }),
    ...(answer && { answer: '1' as const }),
  };
  return { kind: 'open', params };
}
