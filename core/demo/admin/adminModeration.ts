/*
 * Lets staff hide or publish reviews, remove replies to them and decide on gallery photos.
 * Decisions edit the stored row, and those on reviews and replies are also audited. A photo leaves
 * the queue once decided, because the decision clears both its pending status and its report.
 */
import type { AdminModerationApi } from '@/core/api/contract';
import { cutText } from '@/core/domain/cutText';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { newestFirst } from '../store/newestFirst';
import { clone } from '../store/rows';

/** What people wrote and showed in public. */
export function demoAdminModeration({ store, reviewerId }: DemoFrame): AdminModerationApi {
  return {
    listReviews: async (onlyReported) => {
      reviewerId();
      return clone(store.reviews.filter((row) => !onlyReported || row.status === 'reported'));
    },

    moderateReview: async (id, action) => {
      const actorId = reviewerId();
      const review = store.reviews.find((row) => row.id === id) ?? fail('REVIEW_NOT_FOUND');
      // Anything but 'hide' publishes, which also ends the 'reported' status.
      review.status = action === 'hide' ? 'hidden' : 'published';
      // Must follow the status change, so that the rating reflects the reviews as they now stand.
      store.refreshRating(review.professional_id);
      store.audit(actorId, `review_${action}`, 'reviews', id);
      return clone(review);
    },

    hideReviewReply: async (id) => {
      const actorId = reviewerId();
      // A review without a reply counts as not found, so hiding the same reply twice fails.
      const review =
        store.reviews.find((row) => row.id === id && row.pro_reply) ?? fail('REVIEW_NOT_FOUND');
      review.pro_reply = null;
      review.pro_reply_status = 'hidden';
      store.audit(actorId, 'review_reply_hide', 'reviews', id);
      return clone(review);
    },

    galleryQueue: async () => {
      reviewerId();
      return store.gallery
        .filter((row) => row.status === 'pending' || row.reported_at)
        .sort((a, b) => newestFirst(b, a))
        .map((row) => ({
          id: row.id,
          professional_id: row.professional_id,
          storage_path: row.storage_path,
          caption: row.caption,
          status: row.status,
          created_at: row.created_at,
          display_name: store.professional(row.professional_id)?.display_name ?? '',
          reported_at: row.reported_at ?? null,
          report_reason: row.report_reason ?? null,
        }));
    },

    moderateGalleryPhoto: async (id, publish, reason) => {
      reviewerId();
      const photo = store.gallery.find((row) => row.id === id) ?? fail('NOT_FOUND');
      // Null means published and an empty string means refused without a reason. The next check
      // rejects only the latter, so a reason of blanks fails with VALIDATION.
      const refusal = publish ? null : (reason?.trim() ?? '');
      if (refusal === '') fail('VALIDATION');
      photo.status = publish ? 'published' : 'rejected';
      // Publishing stores null here, which clears the reason of an earlier refusal.
      photo.reject_reason = refusal && cutText(refusal, 300);
      photo.reported_at = null;
      photo.report_reason = null;
      return clone(photo);
    },
  };
}
