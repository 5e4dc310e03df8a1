import type { CustomerActionsApi } from '@/core/api/contract';
import { localDay } from '@/core/domain/zonedTime';
import { readExtras } from '../extras';
import type { HostedFrame } from '../frame';
import { run } from '../run';
import { signedPhotos } from '../signedUrls';
import { hostedFavorites } from './customerFavorites';

export function hostedCustomerActions(frame: HostedFrame): CustomerActionsApi {
  const { db, rpc, tell } = frame;

  return {
    cancelBooking: (id, reason) => rpc('cancel_booking', { p_booking_id: id, p_reason: reason }),
    reconfirmBooking: (id) => rpc('reconfirm_booking', { p_booking_id: id }),
    respondSlotProposal: (id, accept) =>
      rpc('respond_slot_proposal', { p_booking_id: id, p_accept: accept }),
    rescheduleBooking: (id, start) =>
      rpc('customer_reschedule', { p_booking_id: id, p_start: start }),
    withdrawReschedule: (id) => rpc('customer_withdraw_reschedule', { p_booking_id: id }),
    respondPriceCounter: (id, accept) =>
      rpc('respond_price_counter', { p_booking_id: id, p_accept: accept }),
    listExtras: (id) => readExtras(db, [id]),
    respondExtra: (id, accept) =>
      rpc('respond_booking_extra', { p_extra_id: id, p_accept: accept }),
    getExtraPhotoUrls: (paths) => signedPhotos(db, paths),

    submitReview: (id, rating, comment) =>
      rpc('submit_review', { p_booking_id: id, p_rating: rating, p_comment: comment }),
    reportIncident: (id, category, description, attachments = []) =>
      rpc('report_incident', {
        p_booking_id: id,
        p_category: category,
        p_description: description,
        p_attachments: attachments,
      }),
    myReports: (id) => rpc('my_reports', { p_booking_id: id }),
    openDispute: (id, category, description) =>
      rpc('open_dispute', { p_booking_id: id, p_category: category, p_description: description }),
    getProPhone: (id) => rpc('booking_pro_phone', { p_booking_id: id }),
    reportGalleryPhoto: (id, reason) =>
      tell('report_gallery_photo', { p_id: id, p_reason: reason }),

    joinSlotWaitlist: (offerId, day, from, to, quantity = 1, inSalon = false) =>
      rpc('join_slot_waitlist', {
        p_offer_id: offerId,
        p_day: day,
        p_from: from,
        p_to: to,
        p_quantity: quantity,
        p_in_salon: inSalon,
      }),
    leaveSlotWaitlist: (id) => tell('leave_slot_waitlist', { p_id: id }),
    slotWaitlistOpen: (offerId, day) =>
      rpc('slot_waitlist_open', { p_offer_id: offerId, p_day: day }),
    mySlotWaitlist: () =>
      run(db.from('slot_waitlist').select().gte('day', localDay(new Date())).order('day')),

    ...hostedFavorites(frame),
    getCategoryAlert: (id) => rpc('my_category_alert', { p_category_id: id }),
    setCategoryAlert: (id, on, zoneId) =>
      rpc('set_category_alert', { p_category_id: id, p_on: on, p_zone_id: zoneId }),
  };
}
