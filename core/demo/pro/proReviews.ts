import type { ProPeopleApi } from '@/core/api/contract';
import type { Review } from '@/core/api/records';
import { contactFieldProblem } from '@/core/domain/contacts/contactGuard';
import { cutText } from '@/core/domain/cutText';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { newestFirst } from '../store/newestFirst';
import { clone, iso } from '../store/rows';

type ReviewsApi = Pick<ProPeopleApi, 'listReviews' | 'reportReview' | 'replyReview'>;

const MAX_REPLY = 500;
const EDITABLE_MS = 7 * DAY_MS;

/** What clients say of a professional, and the answers. */
export function demoProReviews({ store, user, approvedPro }: DemoFrame): ReviewsApi {
  const published = (professionalId: string, id: string): Review =>
    store.reviews.find(
      (row) =>
        row.id === id && row.professional_id === professionalId && row.status === 'published',
    ) ?? fail('REVIEW_NOT_FOUND');

  return {
    listReviews: async () => {
      const { id } = user();
      return clone(
        store.reviews
          .filter((row) => row.professional_id === id && row.status !== 'hidden')
          .sort(newestFirst),
      );
    },

    reportReview: async (reviewId, typed) => {
      const reason = typed.trim();
      if (reason.length < 5) fail('REASON_REQUIRED');
      const review = published(user().id, reviewId);
      review.status = 'reported';
      review.report_reason = reason;
      store.notifyAdmins(
        'admin_message',
        'Avis signalé',
        'Un avis a été signalé par un professionnel.',
      );
      return clone(review);
    },

    replyReview: async (reviewId, text) => {
      const { id } = approvedPro();
      const review = published(id, reviewId);
      if (review.pro_reply_status === 'hidden') fail('REPLY_HIDDEN');
      const reply = text.replace(/\s+/g, ' ').trim();
      if (!reply) fail('VALIDATION');
      if (reply.length > MAX_REPLY) fail('REPLY_TOO_LONG');
      if (contactFieldProblem('pro_reply', reply)) fail('CONTACT_BLOCKED');

      const now = Date.now();
      if (review.pro_reply_at) {
        if (toMs(review.pro_reply_at) < now - EDITABLE_MS) fail('REPLY_LOCKED');
        if (reply !== review.pro_reply) {
          review.pro_reply = reply;
          review.pro_reply_edited_at = iso(now);
        }
        return clone(review);
      }

      review.pro_reply = reply;
      review.pro_reply_at = iso(now);
      review.pro_reply_status = 'published';
      const name = store.professional(id)?.display_name || 'Le professionnel';
      const shown = reply.length > 120 ? `${cutText(reply, 120)}…` : reply;
      store.notify(
        review.customer_id,
        'review_reply',
        'Le professionnel a répondu à votre avis',
        `${name} : « ${shown} »`,
        review.booking_id,
      );
      return clone(review);
    },
  };
}
