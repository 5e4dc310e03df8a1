import type { ClosureApi } from '@/core/api/contract';
import type { HostedFrame } from '../frame';

export const hostedClosure = ({ rpc }: HostedFrame): ClosureApi => ({
  getClientTrip: (id) => rpc('get_client_trip', { p_booking_id: id }),
  bookingClosure: (id) => rpc('booking_closure_state', { p_booking_id: id }),
  answerHappened: (id, happened) =>
    rpc('answer_booking_happened', { p_booking_id: id, p_happened: happened }),
  checkinAtPlace: (id, latitude, longitude, accuracy) =>
    rpc('customer_checkin', {
      p_booking_id: id,
      p_latitude: latitude,
      p_longitude: longitude,
      p_accuracy_m: accuracy,
    }),
});
