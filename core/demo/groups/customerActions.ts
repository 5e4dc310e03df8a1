/*
 * Answers the client's actions on bookings, reviews, waiting lists and favorites with whatever
 * notConfigured builds from a table of method names. The frame is taken but not read, so no store
 * is touched here.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

/**
 * The underscore marks the parameter as unused on purpose; it keeps the signature that takes a
 * DemoFrame.
 */
export const demoCustomerActions = (_frame: DemoFrame): CustomerActionsApi =>
  notConfigured<CustomerActionsApi>({
    cancelBooking: true,
    reconfirmBooking: true,
    respondSlotProposal: true,
    rescheduleBooking: true,
    withdrawReschedule: true,
    respondPriceCounter: true,
    listExtras: true,
    respondExtra: true,
    getExtraPhotoUrls: true,
    submitReview: true,
    reportIncident: true,
    myReports: true,
    openDispute: true,
    getProPhone: true,
    reportGalleryPhoto: true,
    joinSlotWaitlist: true,
    leaveSlotWaitlist: true,
    slotWaitlistOpen: true,
    mySlotWaitlist: true,
    listFavorites: true,
    addFavorite: true,
    removeFavorite: true,
    getCategoryAlert: true,
    setCategoryAlert: true,
  });
