/*
 * Hands notConfigured the names of the address, slot, quote and booking methods and returns its
 * result. The frame is not read, so no booking is stored here.
 */
import type { CustomerBookingApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoCustomerBooking = (_frame: DemoFrame): CustomerBookingApi =>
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
