export { BookingsScreen as default } from '@/client/bookingsTab/BookingsScreen';
