/*
 * Puts together the professional's bookings API from requests, jobs and extras, and adds the list,
 * incident reports and two settings. The parts share one frame, so they act on the same store and
 * session. Bookings leave here as views built for the professional, not as stored rows.
 */
import type { ProBookingsApi } from '@/core/api/contract';
import { MIN_LEAD_CHOICES } from '@/core/domain/bookingRules';
import { byStart } from '../store/byStart';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { openDispute } from '../rules/openDispute';
import { proView } from '../rules/proView';
import { demoProExtras } from './proExtras';
import { demoProJobs } from './proJobs';
import { demoProRequests } from './proRequests';

export function demoProBookings(frame: DemoFrame): ProBookingsApi {
  const { store, user, myParty } = frame;
  return {
    ...demoProRequests(frame),
    ...demoProJobs(frame),
    ...demoProExtras(frame),

    listBookings: async () => {
      const { id } = user();
      // Overdue requests are expired before reading, or the list would still show them as open.
      store.expireDue();
      // Sorting works in place, so it is done on a copy. The swapped arguments put the latest
      // start first.
      return [...store.bookingsOfPro(id)]
        .sort((a, b) => byStart(b, a))
        .map((booking) => proView(store, booking));
    },

    reportIncident: async (id, category, description) =>
      openDispute(store, myParty(id), category, description),

    // The demo keeps no photo files.
    getBookingPhotoUrls: async () => [],

    setRescheduleAuto: async (auto) => {
      const professional = store.professional(user().id) ?? fail('NOT_A_PROFESSIONAL');
      professional.reschedule_auto = auto;
      return auto;
    },

    setMinLead: async (minutes) => {
      const professional = store.professional(user().id) ?? fail('PROFESSIONAL_NOT_FOUND');
      // Null is a valid choice too: it removes the professional's own notice.
      const choices: readonly (number | null)[] = [null, ...MIN_LEAD_CHOICES];
      if (!choices.includes(minutes)) fail('VALIDATION');
      professional.min_lead_minutes = minutes;
      return minutes;
    },
  };
}
