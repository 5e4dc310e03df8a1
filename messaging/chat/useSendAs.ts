import { useState } from 'react';

import type { BookingMessage } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';

type Send = (clientId: string) => Promise<BookingMessage>;

/**
 * Sends something under an id that stays until it has arrived: sent once more after a lost answer,
 * the same content finds its message instead of making a second.
 */
export function useSendAs() {
  const [ids] = useState(() => new Map<string, string>());
  return async (content: string, send: Send): Promise<BookingMessage> => {
    const id = ids.get(content) ?? uuid();
    ids.set(content, id);
    const message = await send(id);
    ids.delete(content);
    return message;
  };
}
