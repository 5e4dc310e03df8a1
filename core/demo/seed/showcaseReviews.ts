/*
 * Turns the written showcase reviews into stored ones, dated back from `now`, then refreshes the
 * ratings.
 */
import { demoId } from '@/core/domain/ids';
import { DAY_MS } from '@/core/domain/instants';
import { DEMO_AUTHOR_SUFFIX, SHOWCASE_REVIEWS } from './demoTexts';
import type { DemoTables } from '../store/DemoTables';
import { newReview } from '../rules/newReview';
import { refreshRating } from '../rules/refreshRating';
import { iso } from '../store/rows';

/** Their clients and bookings exist nowhere else. */
export function seedShowcaseReviews(store: DemoTables, now: Date): void {
  SHOWCASE_REVIEWS.forEach((entry, i) => {
    const professional = store.professionals.find(
      (row) => row.display_name === entry.pro && row.status === 'approved',
    );
    // An entry without an approved professional of that exact name is skipped.
    if (!professional) return;
    const review = {
      booking_id: demoId(`showcase-booking:${i}`),
      customer_id: demoId(`showcase-client:${i}`),
      professional_id: professional.id,
      rating: entry.rating,
      comment: entry.text.fr,
      author_display: entry.author + DEMO_AUTHOR_SUFFIX,
    };
    // Added at the end, so the seeded reviews keep the order of the list.
    store.reviews.push(newReview(review, iso(now.getTime() - entry.daysAgo * DAY_MS)));
  });
  // Once per professional, after the last review is in, not once per review.
  for (const professional of store.professionals) refreshRating(store, professional.id);
}
