import type { BlockStatus } from '@/core/api/records';
import { chatOpen } from '@/core/domain/bookingRules';
import type { BookingStatus } from '@/core/domain/types';

/** What a chat allows now. */
export interface ChatRules {
  isOpen: boolean;
  canCall: boolean;
  canShareLocation: boolean;
  canSendMedia: boolean;
  /** Still a request: the other tools wait for its acceptance. */
  isPending: boolean;
}

export function chatRules(status: BookingStatus, block: BlockStatus): ChatRules {
  const isFree = block === 'none';
  const isOpen = isFree && chatOpen({ status });
  const isBooked = status === 'accepted' || status === 'in_progress';
  return {
    isOpen,
    canCall: isFree && isBooked,
    canShareLocation: isOpen && isBooked,
    canSendMedia: isOpen && (isBooked || status === 'pending'),
    isPending: isOpen && status === 'pending',
  };
}
