/*
 * Takes in what is said about a booking, as reviews, incident reports and disputes, along with
 * reports of gallery photos, and gives out a salon's phone number. Reviews find their booking
 * through myBooking; incidents and disputes use myParty, which also tells the role of the person
 * speaking. New input is checked first and only then written to the shared store. Afterwards the
 * professional hears of a review, and the admins hear of an incident.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import type { Booking, IncidentCategory } from '@/core/api/records';
import { canReview, REPORT_WINDOW_DAYS } from '@/core/domain/bookingRules';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { cutText } from '@/core/domain/cutText';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { addReport, reportReceipt, requireReportAllowed } from '../rules/addReport';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { newReview, reviewAuthor } from '../rules/newReview';
import { openDispute } from '../rules/openDispute';
import { clone, iso } from '../store/rows';

type ReportsApi = Pick<
  CustomerActionsApi,
  | 'submitReview'
  | 'reportIncident'
  | 'myReports'
  | 'openDispute'
  | 'getProPhone'
  | 'reportGalleryPhoto'
>;

/** What a client says of a booking and of whom they met, and how they reach the salon. */
export function demoCustomerReports({
  store,
  currentUserId,
  user,
  myBooking,
  myParty,
}: DemoFrame): ReportsApi {
  return {
    submitReview: async (id, rating, comment) => {
      const booking = myBooking(id);
      // Besides values outside 1 to 5, this refuses fractions such as 4.5 and NaN.
      if (!Number.isInteger(rating) || rating < 1 || rating > 5) fail('INVALID_RATING');
      // One review for each booking. This comes before canReview, so that a second attempt gets
      // its own code.
      if (store.reviewOf(id)) fail('REVIEW_ALREADY_EXISTS');
      if (!canReview(booking, false, store.rules())) fail('REVIEW_NOT_ELIGIBLE');

      const author = user();
      // The comment is trimmed before it is cut, so outer spaces do not use up the 1000
      // characters.
      const review = newReview({
        booking_id: id,
        customer_id: author.id,
        professional_id: booking.professional_id,
        rating,
        comment: cutText(comment.trim(), 1000),
        author_display: reviewAuthor(author),
      });
      // The review has to be in the store before the professional's rating is refreshed, or it
      // would not be counted.
      store.reviews.unshift(review);
      store.refreshRating(booking.professional_id);
      // The name may be empty after trimming; the sentence then begins with "Vous avez reçu" and
      // names nobody.
      const name = cutText(author.first_name.trim(), 40);
      store.notify(
        booking.professional_id,
        'review_received',
        'Nouvel avis',
        `${name ? `${name} vous a donné` : 'Vous avez reçu'} ${rating}/5 pour « ${booking.service_name} ».`,
        id,
      );
      return clone(review);
    },

    reportIncident: async (bookingId, category, description, attachments = []) => {
      const { booking, userId: reporterId, role } = myParty(bookingId);
      // The trimmed text is both what the length checks measure and what is stored.
      const text = description.trim();
      requireReport(store, reporterId, booking, category, text, attachments);

      const report = addReport(store, {
        booking_id: booking.id,
        reporter_id: reporterId,
        reporter_role: role,
        professional_id: booking.professional_id,
        category,
        description: text,
        attachments: [...attachments],
      });
      // The admins' message carries the two references but not the description.
      store.notifyAdmins(
        'admin_message',
        category === 'safety' ? 'Signalement : sécurité' : 'Nouveau signalement',
        `Signalement ${report.reference} — rendez-vous ${booking.reference}`,
        booking.id,
      );
      return reportReceipt(report);
    },

    // filter and map build new arrays, so reverse does not disturb the order in the store.
    myReports: async (bookingId) =>
      store.reports
        .filter((row) => row.booking_id === bookingId && row.reporter_id === currentUserId())
        .map(reportReceipt)
        .reverse(),

    openDispute: async (bookingId, category, description) =>
      openDispute(store, myParty(bookingId), category, description),

    getProPhone: async (bookingId) => {
      const booking = store.booking(bookingId);
      if (!booking || booking.customer_id !== currentUserId()) return null;
      // The number is given only while the booking holds its slot and takes place at the salon,
      // and the professional must be of the salon kind. In other cases the answer is null, not an
      // error.
      const isExpectedInSalon = blocksSlot(booking.status) && booking.location_mode === 'salon';
      const { professional_id } = booking;
      if (!isExpectedInSalon || store.professional(professional_id)?.kind !== 'salon') return null;
      // An empty phone number becomes null as well.
      return store.privates.find((row) => row.professional_id === professional_id)?.phone || null;
    },

    reportGalleryPhoto: async (photoId, reason) => {
      const userId = user().id;
      const text = reason.trim();
      if (!text) fail('VALIDATION');
      // Only a published photo can be reported, and not by the professional it belongs to.
      const photo = store.gallery.find((row) => row.id === photoId && row.status === 'published');
      if (!photo || photo.professional_id === userId) fail('NOT_FOUND');
      // The photo holds a single report: a later one replaces the date and the reason.
      photo.reported_at = iso();
      photo.report_reason = cutText(text, 500);
    },
  };
}

/**
 * The type is checked only at compile time; this list checks the value that really arrives.
 */
const categories: readonly IncidentCategory[] = [
  'inappropriate',
  'safety',
  'no_show',
  'not_as_agreed',
  'other',
];
const MAX_ATTACHMENTS = 3;

function requireReport(
  store: DemoStore,
  reporterId: string,
  booking: Booking,
  category: IncidentCategory,
  text: string,
  attachments: readonly string[],
): void {
  // The window runs from the planned end of the booking, so one that has not ended yet passes too.
  if (toMs(booking.scheduled_end) < Date.now() - REPORT_WINDOW_DAYS * DAY_MS)
    fail('REPORT_WINDOW_PASSED');
  if (!categories.includes(category)) fail('VALIDATION');
  // Lengths from 10 to 2000 characters pass, both ends included.
  if (text.length < 10) fail('DESCRIPTION_TOO_SHORT');
  if (text.length > 2000) fail('NOTES_TOO_LONG');
  if (attachments.length > MAX_ATTACHMENTS) fail('TOO_MANY_PHOTOS');
  // Each path must lie under the reporter's own id, as uploadBookingPhoto makes them. The slash
  // keeps an id from matching a longer one that begins the same way.
  if (!attachments.every((path) => path.startsWith(`${reporterId}/`))) fail('INVALID_PHOTO_PATH');

  // The predicate picks out reports on the same booking in the same category; requireReportAllowed
  // decides what they mean for the new one.
  requireReportAllowed(
    store,
    reporterId,
    (row) => row.booking_id === booking.id && row.category === category,
  );
}
