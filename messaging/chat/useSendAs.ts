import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import type { BookingMessage } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';

import { chatQueries } from './chatQueries';

type Send = (clientId: string) => Promise<BookingMessage>;

/**
 * Sends something under an id that stays until it has arrived: sent once more after a lost answer,
 * the same content finds its message instead of making a second.
 */
export function useSendAs(bookingId: string) {
  const [ids] = useState(() => new Map<string, string>());
  const [failed] = useState(() => new WeakMap<object, string>());
  const { data: thread } = useQuery({ ...chatQueries.thread(bookingId), enabled: false });

  const sendAs = async (content: string, send: Send): Promise<BookingMessage> => {
    const id = ids.get(content) ?? uuid();
    ids.set(content, id);
    const message = await send(id).catch((failure: Error) => {
      failed.set(failure, id);
      throw failure;
    });
    ids.delete(content);
    return message;
  };
  /** Nothing has failed whose message is in the chat after all. */
  const unlessSent = (failure: Error | null): Error | null => {
    const id = failure && failed.get(failure);
    return id && thread?.messages.some(({ client_id }) => client_id === id) ? null : failure;
  };
  return { sendAs, unlessSent };
}
