import type { ComponentType } from 'react';

import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

import type { ChatRole } from '../useChatBooking';

export interface BookingChatProps {
  /** Of the booking. */
  id: string;
  /** Which side of it the user is on. */
  role: ChatRole;
}

export const BookingChat: ComponentType<BookingChatProps> = () => (
  <ScreenInProgress title="chat.title" />
);
