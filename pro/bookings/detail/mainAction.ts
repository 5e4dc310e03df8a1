import type { BookingStatus } from '@/core/domain/types';

export type MainAction = 'accept' | 'happened' | 'start' | 'trip' | 'complete' | 'declare';

export interface MainActionInput {
  /** The effective one; "loading" while it is not known what is asked after the appointment. */
  status: BookingStatus | 'loading';
  /** The planned end has come. */
  ended: boolean;
  /** The professional can still say whether it took place. */
  canAnswer: boolean;
  canStart: boolean;
  /** At the professional's own place. */
  salon: boolean;
  awaitingCash: boolean;
}

/** The one step to put forward for a booking. */
export function mainAction(input: MainActionInput): MainAction | null {
  switch (input.status) {
    case 'pending':
      return 'accept';
    case 'accepted':
      if (input.ended && input.canAnswer) return 'happened';
      if (input.canStart) return 'start';
      return input.salon ? null : 'trip';
    case 'in_progress':
      return 'complete';
    case 'completed':
      return input.awaitingCash ? 'declare' : null;
    default:
      return null;
  }
}
