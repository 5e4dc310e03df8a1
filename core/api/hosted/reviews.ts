import type { Review } from '@/core/api/records';

/** Who wrote a review, and why it was reported, stay on the server. */
export const REVIEW_COLUMNS =
  'id,booking_id,professional_id,rating,comment,author_display,status,created_at,pro_reply,pro_reply_at,pro_reply_edited_at,pro_reply_status';

export const completeReview = (
  row: Omit<Review, 'customer_id' | 'report_reason'>,
  customerId = '',
): Review => ({ ...row, customer_id: customerId, report_reason: null });
