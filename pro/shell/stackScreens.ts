/**
 * The screens that stand above the professionals' space, with the app's own header; the routes of
 * `pro-espace/` show them.
 */
export { AgendaScreen } from '@/pro/agenda';
export { ArrivalQrScreen, WalletQrScreen } from '@/pro/arrival';
export { ProBookingDetailScreen } from '@/pro/bookings';
export { QrLinksScreen } from '@/pro/menu';
export { ProClientScreen } from '@/pro/salon';
export { GalleryScreen, MyReviewsScreen } from '@/pro/profile';
export { ProTripScreen } from '@/pro/trip';
