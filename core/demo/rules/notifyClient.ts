import type { Booking, NotificationType } from '@/core/api/records';
import type { DemoStore } from '../DemoStore';

/** Tells the client of a booking. */
export const clientNotifier =
  (store: DemoStore) =>
  (booking: Booking, type: NotificationType, title: string, body: string): void =>
    store.notify(booking.customer_id, type, title, body, booking.id);
