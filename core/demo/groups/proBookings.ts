/*
 * Covers the professional's side of a booking, from the answer to the extras, by passing a table
 * of method names to notConfigured. The frame is not read, so no booking changes status here.
 */
import type { ProBookingsApi } from '@/core/api/contract';
import { notConfigured } from '@/core/api/notConfigured';
import type { DemoFrame } from '../frame';

export const demoProBookings = (_frame: DemoFrame): ProBookingsApi =>
  notConfigured<ProBookingsApi>({
    listBookings: true,
    respond: true,
    counterPrice: true,
    proposeSlot: true,
    answerReschedule: true,
    start: true,
    complete: true,
    cancel: true,
    applyLoyaltyReward: true,
    declareCashReceived: true,
    reportIncident: true,
    getBookingPhotoUrls: true,
    listExtras: true,
    proposeExtra: true,
    withdrawExtra: true,
    uploadExtraPhoto: true,
    setMinLead: true,
    setRescheduleAuto: true,
  });
