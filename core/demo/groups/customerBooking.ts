import type { CustomerBookingApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

// eslint-disable-next-line @typescript-eslint/no-unused-vars
export const demoCustomerBooking = (frame: DemoFrame): CustomerBookingApi =>
  notConfigured<CustomerBookingApi>({
    listAddresses: true,
    saveAddress: true,
    deleteAddress: true,
    getAvailableSlots: true,
    listSalonTeam: true,
    quoteBooking: true,
    createBooking: true,
    uploadBookingPhoto: true,
    listBookings: true,
    listBookingsPage: true,
    getBooking: true,
  });
