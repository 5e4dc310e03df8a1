import type { Booking, NotificationType } from '@/core/api/records';
import type { DemoTables } from '../store/DemoTables';

/** Tells the client of a booking. */
export const clientNotifier =
  (store: DemoTables) =>
  (booking: Booking, type: NotificationType, title: string, body: string): void =>
    store.notify(booking.customer_id, type, title, body, booking.id);
