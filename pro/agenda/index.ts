/** What other subjects use of this one. */
export { ProBookingDetailScreen } from './booking/ProBookingDetailScreen';
export { RequestsScreen } from './requests/RequestsScreen';
export { TodayScreen } from './today/TodayScreen';
