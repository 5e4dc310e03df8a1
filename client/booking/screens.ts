/** The screens of this subject, which a browser loads together after the first screen. */
export { BookingsScreen } from './list/BookingsScreen';
export { BookingDetailScreen } from './detail/BookingDetailScreen';
export { BookingHelpScreen } from './detail/actions/BookingHelpScreen';
export { NewBookingScreen } from './request/NewBookingScreen';
export { RescheduleScreen } from './reschedule/RescheduleScreen';
export { SentScreen } from './sent/SentScreen';
