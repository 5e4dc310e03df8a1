import type { ProBookingsApi } from '@/core/api/contract';
import { PHOTO_MIME_TYPES } from '@/core/domain/uploads';
import { readExtras } from '../extras';
import type { HostedFrame } from '../frame';
import { signedPhotos } from '../signedUrls';

export const hostedProBookings = ({ db, rpc, upload }: HostedFrame): ProBookingsApi => ({
  listBookings: () => rpc('pro_list_bookings'),
  respond: (id, accept, reason) =>
    rpc('pro_respond_booking', { p_booking_id: id, p_accept: accept, p_reason: reason }),
  counterPrice: (id, cents) =>
    rpc('pro_counter_price', { p_booking_id: id, p_subtotal_cents: cents }),
  proposeSlot: (id, start) => rpc('pro_propose_slot', { p_booking_id: id, p_start: start }),
  answerReschedule: (id, accept) =>
    rpc('pro_answer_reschedule', { p_booking_id: id, p_accept: accept }),

  start: (id) => rpc('pro_start_booking', { p_booking_id: id }),
  complete: (id) => rpc('pro_complete_booking', { p_booking_id: id }),
  cancel: (id, reason) => rpc('pro_cancel_booking', { p_booking_id: id, p_reason: reason }),
  applyLoyaltyReward: (id, mode, discountCents) =>
    rpc('pro_use_loyalty_reward', {
      p_booking_id: id,
      p_mode: mode,
      p_discount_cents: mode === 'discount' ? discountCents : null,
    }),
  declareCashReceived: (id) => rpc('pro_declare_cash_received', { p_booking_id: id }),
  reportIncident: (id, category, description) =>
    rpc('open_dispute', { p_booking_id: id, p_category: category, p_description: description }),
  getBookingPhotoUrls: (paths) => signedPhotos(db, paths),

  listExtras: (ids) => readExtras(db, ids),
  proposeExtra: ({ bookingId, description, labourCents, partsCents, photoPaths }) =>
    rpc('pro_propose_extra', {
      p_booking_id: bookingId,
      p_description: description,
      p_labour_cents: labourCents,
      p_parts_cents: partsCents,
      p_photo_paths: photoPaths,
    }),
  withdrawExtra: (id) => rpc('pro_withdraw_extra', { p_extra_id: id }),
  uploadExtraPhoto: (file) => upload('booking-photos', file, PHOTO_MIME_TYPES),

  setMinLead: (minutes) => rpc('set_min_lead', { p_minutes: minutes }),
  setRescheduleAuto: (auto) => rpc('set_reschedule_auto', { p_auto: auto }),
});
