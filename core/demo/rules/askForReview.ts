import type { Booking } from '@/core/api/records';
import type { DemoTables } from '../store/DemoTables';

/** Tells the client that the job is done, and that a review may follow. */
export const askForReview = (store: DemoTables, booking: Booking): void =>
  store.notify(
    booking.customer_id,
    'booking_completed',
    'Prestation terminée',
    `Votre prestation « ${booking.service_name} » est terminée. Vous pouvez laisser un avis.`,
    booking.id,
  );
