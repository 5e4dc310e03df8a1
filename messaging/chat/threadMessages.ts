import type { BookingMessage } from '@/core/api/records';

import type { ChatRole } from '../useChatBooking';

/** The messages of a chat that are here, oldest first. */
export interface Thread {
  messages: readonly BookingMessage[];
  /** Older ones wait to be asked for. */
  hasOlder: boolean;
}

/** How many messages are asked for at once. */
export const THREAD_PAGE = 80;

/**
 * Lays the newest page over what is here. Nothing that was here goes: a page that was asked for
 * before a message was sent does not hold it.
 */
export function withNewest(known: Thread | undefined, page: readonly BookingMessage[]): Thread {
  const isFull = page.length >= THREAD_PAGE;
  const inPage = new Set(page.map(({ id }) => id));
  const first = known?.messages.findIndex(({ id }) => inPage.has(id)) ?? -1;
  // Too many may have come at once to know what lies between.
  if (!known || (isFull && first < 0)) return { messages: page, hasOlder: isFull };

  const older = known.messages.slice(0, Math.max(0, first));
  const later = known.messages.slice(older.length).filter(({ id }) => !inPage.has(id));
  return { messages: [...older, ...page, ...later], hasOlder: known.hasOlder };
}

export function withOlder(known: Thread, page: readonly BookingMessage[]): Thread {
  const here = new Set(known.messages.map(({ id }) => id));
  const older = page.filter(({ id }) => !here.has(id));
  return {
    messages: [...older, ...known.messages],
    hasOlder: older.length > 0 && page.length >= THREAD_PAGE,
  };
}

export const withSent = (known: Thread, message: BookingMessage): Thread =>
  known.messages.some(({ id }) => id === message.id)
    ? known
    : { ...known, messages: [...known.messages, message] };

/** How many messages the other person has sent since the one with that id. */
export const messagesSince = (
  messages: readonly BookingMessage[],
  id: string,
  role: ChatRole,
): number =>
  messages
    .slice(messages.findIndex((message) => message.id === id) + 1)
    .filter(({ sender_role }) => sender_role !== role).length;
