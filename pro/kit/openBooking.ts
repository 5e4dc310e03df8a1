import { router } from 'expo-router';

/** The professional's view of a booking, above the space. */
export const openBooking = (id: string): void =>
  router.push({ pathname: '/pro-espace/booking/[id]', params: { id } });
