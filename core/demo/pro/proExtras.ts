/*
 * Handles the price supplements of a running job, from the photo path to the proposal and its
 * withdrawal. A proposal passes its checks before anything is written; then the extra is stored,
 * noted on the booking and announced to the client. Upload and proposal are tied by the path,
 * which has to begin with the professional's id.
 */
import type { ProBookingsApi } from '@/core/api/contract';
import type { BookingExtra } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { uuid } from '@/core/domain/ids';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { PHOTO_MIME_TYPES, validateUpload } from '@/core/domain/uploads';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { dirhams } from '../rules/frenchTexts';
import { clientNotifier } from '../rules/notifyClient';
import { clone, iso } from '../store/rows';

type ExtrasApi = Pick<
  ProBookingsApi,
  'listExtras' | 'proposeExtra' | 'withdrawExtra' | 'uploadExtraPhoto'
>;

const MAX_EXTRAS = 5;
const MAX_PHOTOS = 3;
const LEAST_CENTS = 1_000;
const MOST_CENTS = 500_000;

/**
 * Zero passes, so an extra can be labour only or parts only. Negative amounts and fractions of a
 * dirham do not.
 */
const isWholeDirhams = (cents: number): boolean => cents >= 0 && cents % 100 === 0;

/** Price supplements that a professional proposes during a job. */
export function demoProExtras({ store, user, myProBooking }: DemoFrame): ExtrasApi {
  const notifyClient = clientNotifier(store);

  return {
    listExtras: async (bookingIds) => {
      const { id } = user();
      const wanted = new Set(bookingIds);
      return clone(
        store.extras.filter((row) => row.professional_id === id && wanted.has(row.booking_id)),
      );
    },

    proposeExtra: async ({ bookingId, description, labourCents, partsCents, photoPaths }) => {
      const booking = myProBooking(bookingId);
      if (booking.status !== 'in_progress') fail('EXTRA_NOT_ALLOWED');
      // Every earlier extra counts towards the maximum, withdrawn ones included.
      const earlier = store.extras.filter((row) => row.booking_id === bookingId);
      if (earlier.some((row) => row.status === 'proposed')) fail('EXTRA_PENDING');
      if (earlier.length >= MAX_EXTRAS) fail('TOO_MANY_EXTRAS');

      // Contacts are masked before the text is cut: a phone number cut in half might no longer be
      // recognised. The length is then checked on what the client will read.
      const text = cutText(maskContacts(description.trim()), 300);
      if (text.length < 5) fail('DESCRIPTION_TOO_SHORT');
      const sum = labourCents + partsCents;
      if (!isWholeDirhams(labourCents) || !isWholeDirhams(partsCents) || sum < LEAST_CENTS) {
        fail('INVALID_AMOUNT');
      }
      // The ceiling covers the extras already on the booking and uses the sum before the visit is
      // deducted.
      if ((booking.extras_cents ?? 0) + sum > MOST_CENTS) fail('EXTRA_TOO_HIGH');

      if (photoPaths.length === 0) fail('PHOTO_REQUIRED');
      if (photoPaths.length > MAX_PHOTOS) fail('EXTRA_PHOTOS_MAX');
      // The first part of the path names the owner, and two dots are refused because they could
      // lead from there into another folder.
      const isOwn = (path: string) =>
        path.split('/')[0] === booking.professional_id && !path.includes('..');
      if (!photoPaths.every(isOwn)) fail('INVALID_PHOTO_PATH');

      // A technical visit's price is taken off the labour that follows it, once.
      const service = store.services.find((row) => row.id === booking.service_id);
      const deducted = earlier
        .filter((row) => row.status === 'accepted')
        .reduce((total, row) => total + row.visit_deduction_cents, 0);
      // What is left of the visit's price after the discount and earlier accepted deductions. For
      // a visit of 20,000 with 15,000 deducted before, 5,000 remains, so labour of 10,000 is
      // lowered by 5,000.
      const visitLeft = booking.subtotal_cents - booking.discount_cents - deducted;
      const deduction = service?.is_technical_visit
        ? Math.min(labourCents, Math.max(0, visitLeft))
        : 0;

      const extra: BookingExtra = {
        id: uuid(),
        booking_id: booking.id,
        professional_id: booking.professional_id,
        description: text,
        labour_cents: labourCents,
        parts_cents: partsCents,
        visit_deduction_cents: deduction,
        amount_cents: sum - deduction,
        photo_paths: [...photoPaths],
        status: 'proposed',
        created_at: iso(),
        responded_at: null,
      };
      store.extras.push(extra);
      const amount = dirhams(extra.amount_cents);
      store.noteEvent(booking, 'professional', `Complément proposé : ${amount} DH — ${text}`);
      // The deduction is mentioned only when there is one, to explain why the amount is lower than
      // labour and parts together.
      const less = deduction > 0 ? ` (visite de ${dirhams(deduction)} DH déduite)` : '';
      notifyClient(
        booking,
        'booking_extra_proposed',
        'Complément de prix à valider',
        `« ${text} » : ${amount} DH en plus${less}. Rien n'est ajouté sans votre accord : acceptez ou refusez dans l'application.`,
      );
      return clone(extra);
    },

    withdrawExtra: async (extraId) => {
      const { id } = user();
      // An extra that was answered or withdrawn before is reported as not found, so its outcome
      // cannot be changed here.
      const extra =
        store.extras.find(
          (row) => row.id === extraId && row.professional_id === id && row.status === 'proposed',
        ) ?? fail('EXTRA_NOT_FOUND');
      extra.status = 'withdrawn';
      extra.responded_at = iso();
      return clone(extra);
    },

    // No file is kept: the path is only good for a proposal.
    uploadExtraPhoto: async (file) => {
      const problem = validateUpload(file, PHOTO_MIME_TYPES);
      if (problem) fail(problem);
      // The id in front is what lets proposeExtra accept the path later.
      return `${user().id}/${uuid()}`;
    },
  };
}
