import type { ClosureApi } from '@/core/api/contract';
import type { BookingClosure } from '@/core/api/records';
import type { DemoFrame } from '../frame';

/** The demo has nothing to say once a booking's time has passed. */
export const closedState = (): BookingClosure => ({
  can_answer: false,
  can_checkin: false,
  my_answer: null,
  presence_confirmed_at: null,
  presence_source: null,
  closed_how: null,
  disputed: false,
  team: null,
});

export const demoClosure = ({ user }: DemoFrame): ClosureApi => ({
  bookingClosure: async () => {
    user();
    return closedState();
  },
  answerHappened: async () => {
    user();
    return closedState();
  },
  getClientTrip: async (bookingId) => {
    user();
    return {
      booking_id: bookingId,
      role: 'customer',
      can_start: false,
      stage: null,
      started_at: null,
      arrived_at: null,
      destination: null,
      last: null,
    };
  },
  checkinAtPlace: async () => {
    user();
    return 'outside_window';
  },
});
