import type { BookingMessage } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';
import { addDays, localDay, offsetMs } from '@/core/domain/zonedTime';

import type { ChatRole } from '../useChatBooking';

export type ThreadDay = { kind: 'today' | 'yesterday' } | { kind: 'date'; iso: string };

export interface ThreadItem {
  message: BookingMessage;
  /** Stands above the message, the first one of its day. */
  day: ThreadDay | null;
  showTime: boolean;
  /** On the user's last message alone. */
  status: 'sent' | 'seen' | null;
}

export const dayKey = localDay;

/** How a chat's messages, oldest first, are grouped and marked. */
export function threadItems(
  messages: readonly BookingMessage[],
  role: ChatRole,
  timeZone: string,
  now: Instant = Date.now(),
): ThreadItem[] {
  const today = dayKey(now, timeZone);
  const yesterday = addDays(today, -1);
  const lastOwn = messages.findLastIndex(
    (message) => message.sender_role === role && !isCall(message),
  );
  const days = messages.map(({ created_at }) => dayKey(created_at, timeZone));

  const dayOf = (index: number): ThreadDay | null => {
    const day = days[index];
    if (index > 0 && day === days[index - 1]) return null;
    if (day === today) return { kind: 'today' };
    if (day === yesterday) return { kind: 'yesterday' };
    return { kind: 'date', iso: messages[index]?.created_at ?? '' };
  };

  return messages.map((message, index) => {
    const next = messages[index + 1];
    const goesOn =
      next !== undefined &&
      next.sender_role === message.sender_role &&
      !isCall(next) &&
      !isCall(message) &&
      wallMinute(next, timeZone) === wallMinute(message, timeZone);
    return {
      message,
      day: dayOf(index),
      showTime: !goesOn,
      status: index !== lastOwn ? null : message.read_at ? 'seen' : 'sent',
    };
  });
}

const isCall = ({ kind }: BookingMessage): boolean => kind === 'call';

const wallMinute = ({ created_at }: BookingMessage, timeZone: string): number => {
  const ms = toMs(created_at);
  return Math.floor((ms + offsetMs(ms, timeZone)) / 60_000);
};
