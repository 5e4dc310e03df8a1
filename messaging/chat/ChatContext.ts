import { createContext, use } from 'react';

import type { ChatBooking, ChatRole } from '../useChatBooking';
import type { ChatRules } from './chatRules';

/** What the parts of a chat around its messages share. */
export interface ChatContext extends ChatBooking {
  role: ChatRole;
  rules: ChatRules;
  /** Their phone can't ring. */
  isPeerUnreachable: boolean;
  /** Explains why no call goes out, where that is so. */
  hasTriedCall: boolean;
  call: (video: boolean) => void;
}

export const ChatContext = createContext<ChatContext | null>(null);

export function useChat(): ChatContext {
  const context = use(ChatContext);
  if (!context) throw new Error('This part of a chat needs a BookingChat around it');
  return context;
}
