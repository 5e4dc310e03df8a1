/*
 * Works out a professional's rating from the reviews that are not hidden; call it after a review
 * changes.
 */
import type { DemoTables } from '../store/DemoTables';

/** Counts a professional's reviews anew. */
export function refreshRating(store: DemoTables, professionalId: string): void {
  const professional = store.professional(professionalId);
  if (!professional) return;
  const ratings = store.reviews
    .filter((row) => row.professional_id === professionalId && row.status !== 'hidden')
    .map((row) => row.rating);
  const sum = ratings.reduce((total, rating) => total + rating, 0);
  professional.rating_count = ratings.length;
  // Ratings 4, 4 and 5 give 4.33. Without reviews it is 0, avoiding a division by zero.
  professional.rating_avg = ratings.length ? Math.round((sum / ratings.length) * 100) / 100 : 0;
}
