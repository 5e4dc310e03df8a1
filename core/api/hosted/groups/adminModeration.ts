import type { AdminModerationApi } from '@/core/api/contract';
import type { HostedFrame } from '../frame';

export const hostedAdminModeration = ({ rpc }: HostedFrame): AdminModerationApi => ({
  listReviews: (onlyReported) => rpc('team_reviews', { p_only_reported: onlyReported }),
  moderateReview: (id, action) =>
    rpc('admin_moderate_review', { p_review_id: id, p_action: action }),
  hideReviewReply: (id, reason) =>
    rpc('staff_hide_review_reply', { p_review_id: id, p_reason: reason }),
  galleryQueue: () => rpc('staff_gallery_queue'),
  moderateGalleryPhoto: (id, publish, reason) =>
    rpc('staff_moderate_gallery_photo', { p_id: id, p_publish: publish, p_reason: reason }),
});
