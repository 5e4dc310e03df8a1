/** How the rest of the app reaches the professionals' space while it is shown. */
import { router } from 'expo-router';

import { idOrNull } from '@/core/domain/ids';

import { pathOf } from './proPaths';

type Go = (href: string) => void;
type SwitchToClient = (then?: () => void) => void;

let shellGo: Go | null = null;
let shellToClient: SwitchToClient | null = null;

/** For the space itself, while it is shown. */
export const setShellGo = (go: Go | null): void => {
  shellGo = go;
};
export const setShellToClient = (toClient: SwitchToClient | null): void => {
  shellToClient = toClient;
};

/** Whether the space stands somewhere in the stack, perhaps beneath other screens. */
export const isProOpen = (): boolean => shellGo !== null;

/** Goes to a path of the space. False, and nothing done, while it is not shown. */
export function goInShell(href: string): boolean {
  shellGo?.(href);
  return shellGo !== null;
}

/** Leaves for the client's space, then goes on. False, and nothing done, while it is not shown. */
export function leaveProThen(then: () => void): boolean {
  shellToClient?.(then);
  return shellToClient !== null;
}

const CONVERSATION_PATH = /^\/pro\/messages\/([^/?#]+)/i;
const BOOKING_ANCHOR = /^\/pro\/demandes[^#]*#rdv-(.+)$/i;

/** Conversations and bookings open above the space. False for any other link. */
export function openNativeLink(href: string): boolean {
  const conversation = idOrNull(CONVERSATION_PATH.exec(href)?.[1]);
  const booking = idOrNull(BOOKING_ANCHOR.exec(href)?.[1]);
  if (conversation) {
    router.push({ pathname: '/pro-espace/chat/[id]', params: { id: conversation } });
  } else if (booking) {
    router.push({ pathname: '/pro-espace/booking/[id]', params: { id: booking } });
  }
  return Boolean(conversation ?? booking);
}

/** The `go` of the screens that stand above the space. */
export function goFromStack(href: string): void {
  if (openNativeLink(href)) return;
  if (router.canGoBack()) router.back();
  // A page that a browser reloaded has nothing beneath it.
  else if (!shellGo) router.replace({ pathname: '/pro', params: { page: pathOf(href) } });
  goInShell(href);
}

/** Whether the web call screen keeps the phone's back button from leaving the call. */
export const callBackConsumed = (state: string): boolean => state === 'page';
