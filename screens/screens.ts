/**
 * The screens that nobody sees first. A browser loads them in one piece, shortly after the first
 * screen; the professionals' space has a piece of its own.
 */
export { AddressesScreen } from '@/account/addresses/AddressesScreen';
export { EditAddressScreen } from '@/account/addresses/EditAddressScreen';
export { AccountMenu } from '@/account/menu/AccountMenu';
export { AccountMenuScreen } from '@/account/menu/AccountMenuScreen';
export { AllServicesScreen } from '@/client/allServices/AllServicesScreen';
export { BookingsScreen } from '@/client/bookingsTab/BookingsScreen';
export { CategoryScreen } from '@/client/category/CategoryScreen';
export { BookingDetailScreen } from '@/client/detail/BookingDetailScreen';
export { BookingHelpScreen } from '@/client/detailActions/BookingHelpScreen';
export { FavoritesScreen } from '@/client/favorites/FavoritesScreen';
export { ProfessionalScreen } from '@/client/professional/ProfessionalScreen';
export { NewBookingScreen } from '@/client/request/NewBookingScreen';
export { RescheduleScreen } from '@/client/reschedule/RescheduleScreen';
export { SentScreen } from '@/client/sent/SentScreen';
export { ServiceScreen } from '@/client/service/ServiceScreen';
export { ForgotPassword } from '@/shell/auth/ForgotPassword';
export { ResetPassword } from '@/shell/auth/ResetPassword';
export { SignIn } from '@/shell/auth/SignIn';
export { SignUp } from '@/shell/auth/SignUp';
