/*
 * Lets a client review a booking, report an incident, open a dispute, report a gallery photo and
 * get a salon's phone number. The writing methods check first and write after, so a refusal leaves
 * no half-made record; disputes are passed on to openDispute with the whole frame. Incident
 * reports go through requireReport, then leave a row, an event and a notice to the administrators.
 * The two reading methods, myReports and getProPhone, use currentUserId and answer with an empty
 * list or null where the others would fail.
 */
import type { CustomerActionsApi } from '@/core/api/contract';
import type {
  Booking,
  IncidentCategory,
  IncidentReport,
  Profile,
  ReportReceipt,
  Review,
} from '@/core/api/records';
import { canReview, REPORT_WINDOW_DAYS } from '@/core/domain/bookingRules';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { cutText } from '@/core/domain/cutText';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, toMs } from '@/core/domain/instants';
import type { DemoStore } from '../DemoStore';
import { fail } from '../fail';
import type { DemoFrame } from '../frame';
import { openDispute } from '../openDispute';
import { clone, iso } from '../rows';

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
export function demoCustomerReports(frame: DemoFrame): ReportsApi {
  const { store, currentUserId, user, myBooking } = frame;
  return {
    submitReview: async (id, rating, comment) => {
      const booking = myBooking(id);
      if (!Number.isInteger(rating) || rating < 1 || rating > 5) fail('INVALID_RATING');
      // Stands before the eligibility check, so a second review is told that one exists even if
      // the booking can no longer be reviewed.
      if (store.reviewOf(id)) fail('REVIEW_ALREADY_EXISTS');
      if (!canReview(booking, false, store.rules())) fail('REVIEW_NOT_ELIGIBLE');

      const author = user();
      const review = newReview(booking, author, rating, comment);
      // Goes to the front of the list, and before refreshRating, so that the rating is refreshed
      // with this review already in the store.
      store.reviews.unshift(review);
      store.refreshRating(booking.professional_id);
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
      const reporterId = user().id;
      const booking = store.booking(bookingId);
      // Either party may report. A stranger gets the same code as for a booking that does not
      // exist.
      if (!booking || ![booking.customer_id, booking.professional_id].includes(reporterId)) {
        fail('BOOKING_NOT_FOUND');
      }
      const text = description.trim();
      // Throws before a reference is drawn or a row written. It gets the trimmed text, the same
      // that is stored, so spaces do not help to reach the least length.
      requireReport(store, reporterId, booking, category, text, attachments);

      // Read once, so the report and its first event carry the same time.
      const now = iso();
      const report: IncidentReport = {
        id: uuid(),
        reference: store.newReference(),
        booking_id: booking.id,
        reporter_id: reporterId,
        reporter_role: booking.customer_id === reporterId ? 'customer' : 'professional',
        professional_id: booking.professional_id,
        category,
        description: text,
        attachments: [...attachments],
        status: 'open',
        resolution: null,
        decided_by: null,
        decided_at: null,
        created_at: now,
        updated_at: now,
      };
      store.reports.push(report);
      store.reportEvents.push({
        id: store.nextId(),
        report_id: report.id,
        actor_id: reporterId,
        action: 'created',
        note: null,
        created_at: now,
      });
      store.notifyAdmins(
        'admin_message',
        category === 'safety' ? 'Signalement : sécurité' : 'Nouveau signalement',
        `Signalement ${report.reference} — rendez-vous ${booking.reference}`,
        booking.id,
      );
      return receipt(report);
    },

    // Reports are appended, so reversing puts the newest first. map has already made a new array,
    // so the store keeps its order.
    myReports: async (bookingId) =>
      store.reports
        .filter((row) => row.booking_id === bookingId && row.reporter_id === currentUserId())
        .map(receipt)
        .reverse(),

    openDispute: async (bookingId, category, description) =>
      openDispute(frame, bookingId, category, description),

    getProPhone: async (bookingId) => {
      const booking = store.booking(bookingId);
      if (!booking || booking.customer_id !== currentUserId()) return null;
      // The number is given only while the booking's status still holds its slot and the visit
      // takes place in the salon.
      const isExpectedInSalon = blocksSlot(booking.status) && booking.location_mode === 'salon';
      const { professional_id } = booking;
      if (!isExpectedInSalon || store.professional(professional_id)?.kind !== 'salon') return null;
      // An empty phone also becomes null, which ?? would let through.
      return store.privates.find((row) => row.professional_id === professional_id)?.phone || null;
    },

    reportGalleryPhoto: async (photoId, reason) => {
      const userId = user().id;
      const text = reason.trim();
      if (!text) fail('VALIDATION');
      const photo = store.gallery.find((row) => row.id === photoId && row.status === 'published');
      // Professionals cannot report their own photos, and get the same code as for a photo that is
      // missing or not published.
      if (!photo || photo.professional_id === userId) fail('NOT_FOUND');
      // Written onto the photo itself, so a later report replaces the time and reason of an
      // earlier one.
      photo.reported_at = iso();
      photo.report_reason = cutText(text, 500);
    },
  };
}

function newReview(booking: Booking, author: Profile, rating: number, comment: string): Review {
  // Only the initial of the last name is shown: "Ana" and "Silva" give "Ana S.". Without a last
  // name the initial is empty, no dot is added, and the final trim removes the space left over.
  const initial = author.last_name.trim().charAt(0);
  return {
    id: uuid(),
    booking_id: booking.id,
    customer_id: author.id,
    professional_id: booking.professional_id,
    rating,
    comment: cutText(comment.trim(), 1000),
    author_display: `${author.first_name} ${initial && `${initial}.`}`.trim(),
    status: 'published',
    report_reason: null,
    created_at: iso(),
    pro_reply: null,
    pro_reply_at: null,
    pro_reply_edited_at: null,
    pro_reply_status: null,
  };
}

/**
 * Picks the five fields that the reporter gets back; the description, the attachments and the
 * decision stay in the store.
 */
const receipt = ({
  id,
  reference,
  category,
  status,
  created_at,
}: IncidentReport): ReportReceipt => ({
  id,
  reference,
  category,
  status,
  created_at,
});

/**
 * Checked while running, because the IncidentCategory type is gone by then.
 */
const categories: readonly IncidentCategory[] = [
  'inappropriate',
  'safety',
  'no_show',
  'not_as_agreed',
  'other',
];
const MAX_ATTACHMENTS = 3;
const MAX_REPORTS_A_DAY = 3;

/**
 * Throws at the first rule broken, so the order decides which code the reporter sees. It writes
 * nothing.
 */
function requireReport(
  store: DemoStore,
  reporterId: string,
  booking: Booking,
  category: IncidentCategory,
  text: string,
  attachments: readonly string[],
): void {
  const now = Date.now();
  // Counts back from now to the planned end, so a booking still to come passes. With a window of 7
  // days, a visit that ended 8 days ago would be refused.
  if (toMs(booking.scheduled_end) < now - REPORT_WINDOW_DAYS * DAY_MS) fail('REPORT_WINDOW_PASSED');
  if (!categories.includes(category)) fail('VALIDATION');
  if (text.length < 10) fail('DESCRIPTION_TOO_SHORT');
  if (text.length > 2000) fail('NOTES_TOO_LONG');
  if (attachments.length > MAX_ATTACHMENTS) fail('TOO_MANY_PHOTOS');
  // Each path must lie under the reporter's own id. An empty list passes.
  if (!attachments.every((path) => path.startsWith(`${reporterId}/`))) fail('INVALID_PHOTO_PATH');

  const own = store.reports.filter((row) => row.reporter_id === reporterId);
  // A sliding day, not a calendar day: after reports at 9:00, 10:00 and 11:00, the next is
  // possible at 9:00 the following day.
  const recent = own.filter((row) => toMs(row.created_at) > now - DAY_MS);
  if (recent.length >= MAX_REPORTS_A_DAY) fail('RATE_LIMITED');
  // Blocks only a repeat of the same category on the same booking while the first is being
  // handled; another category may still be reported.
  const isOpen = own.some(
    (row) =>
      row.booking_id === booking.id &&
      row.category === category &&
      (row.status === 'open' || row.status === 'in_review'),
  );
  if (isOpen) fail('REPORT_ALREADY_OPEN');
}
