/** What other subjects use of this one. */
export { ProBookingDetailScreen } from './detail/ProBookingDetailScreen';
export { RequestsScreen } from './list/RequestsScreen';
