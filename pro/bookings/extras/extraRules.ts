import type { BookingExtra, ExtraProposal, ProBookingView } from '@/core/api/records';

export const MAX_EXTRAS = 5;
export const MAX_EXTRA_PHOTOS = 3;
export const MAX_EXTRA_DESCRIPTION = 300;
const MAX_DIRHAMS = 5000;

/** The form as typed, in whole dirhams. */
export interface TypedExtra {
  description: string;
  labour: string;
  /** Empty for none. */
  parts: string;
}

const dirhams = (text: string): number => (/^\d+$/.test(text.trim()) ? Number(text.trim()) : NaN);
const partsDirhams = (text: string): number => (text.trim() === '' ? 0 : dirhams(text));
const isWithin = (value: number, least: number, most: number) => value >= least && value <= most;

/** Whether it can be sent; `photos` is how many were picked. */
export const extraFormValid = ({
  description,
  labour,
  parts,
  photos,
}: TypedExtra & { photos: number }): boolean =>
  description.trim() !== '' &&
  description.length <= MAX_EXTRA_DESCRIPTION &&
  isWithin(dirhams(labour), 0, MAX_DIRHAMS) &&
  isWithin(partsDirhams(parts), 0, MAX_DIRHAMS) &&
  isWithin(photos, 1, MAX_EXTRA_PHOTOS);

/** For a form that can be sent. */
export const extraInput = (
  bookingId: string,
  { description, labour, parts }: TypedExtra,
  photoPaths: string[],
): ExtraProposal => ({
  bookingId,
  description: description.trim(),
  labourCents: dirhams(labour) * 100,
  partsCents: partsDirhams(parts) * 100,
  photoPaths,
});

/** What is left of a technical visit's price to take off the work that follows it, once in all. */
export function extraDeductionLeft(
  booking: Pick<ProBookingView, 'subtotal_cents' | 'discount_cents'>,
  extras: readonly Pick<BookingExtra, 'status' | 'visit_deduction_cents'>[],
  isVisit: boolean,
): number {
  if (!isVisit) return 0;
  const deducted = extras
    .filter(({ status }) => status === 'proposed' || status === 'accepted')
    .reduce((sum, extra) => sum + extra.visit_deduction_cents, 0);
  return Math.max(0, booking.subtotal_cents - booking.discount_cents - deducted);
}
