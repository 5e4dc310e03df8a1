/*
 * Builds a new review row with a fresh id and empty reply fields, and the short name shown for its
 * author.
 */
import type { Profile, Review } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { iso } from '../store/rows';

type ReviewContent = Pick<
  Review,
  'booking_id' | 'customer_id' | 'professional_id' | 'rating' | 'comment' | 'author_display'
>;

/** A published review that nobody has answered or reported. */
export const newReview = (content: ReviewContent, at = iso()): Review => ({
  id: uuid(),
  ...content,
  status: 'published',
  report_reason: null,
  created_at: at,
  pro_reply: null,
  pro_reply_at: null,
  pro_reply_edited_at: null,
  pro_reply_status: null,
});

/** "Salma D." */
export function reviewAuthor({ first_name, last_name }: Profile): string {
  // A blank last name gives an empty initial, which drops the full stop too; the outer trim then
  // leaves just "Salma".
  const initial = last_name.trim().charAt(0);
  return `${first_name} ${initial && `${initial}.`}`.trim();
}
