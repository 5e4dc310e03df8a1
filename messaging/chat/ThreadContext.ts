import { createContext, use } from 'react';

import type { BookingMessage } from '@/core/api/records';

import type { ChatRole } from '../useChatBooking';

/** What the messages of a chat are drawn with, and what they can start. */
export interface ThreadContext {
  role: ChatRole;
  peerName: string;
  /** Addresses by path. */
  photos: Readonly<Record<string, string>>;
  videos: Readonly<Record<string, string>>;
  havePhotosFailed: boolean;
  haveVideosFailed: boolean;
  /** A text is on its way or has failed: the marks of the others would mislead. */
  hidesStatus: boolean;
  openPhoto: (address: string) => void;
  playVideo: (address: string) => void;
  /** Missing for whom there is nothing to report. */
  report?: (message: BookingMessage) => void;
  /** Missing while nobody can be called. */
  callBack?: (video: boolean) => void;
  /** The id of the text that is being sent. */
  sendingId: string | null;
  /** Missing while the chat takes no texts. */
  sendAgain?: (id: string) => void;
  removeUnsent: (id: string) => void;
}

export const ThreadContext = createContext<ThreadContext | null>(null);

export function useThreadContext(): ThreadContext {
  const context = use(ThreadContext);
  if (!context) throw new Error('A message needs a Thread around it');
  return context;
}
