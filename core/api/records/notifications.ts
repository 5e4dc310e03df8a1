export type NotificationType =
  | 'account_status'
  | 'admin_message'
  | 'arrival_taken'
  | 'booking_accepted'
  | 'booking_cancelled'
  | 'booking_closed'
  | 'booking_completed'
  | 'booking_confirmed_by_customer'
  | 'booking_expired'
  | 'booking_extra_answered'
  | 'booking_extra_proposed'
  | 'booking_message'
  | 'booking_price_countered'
  | 'booking_reassigned'
  | 'booking_reconfirmation'
  | 'booking_rejected'
  | 'booking_reminder'
  | 'booking_requested'
  | 'booking_rescheduled'
  | 'booking_series'
  | 'booking_slot_proposed'
  | 'booking_started'
  | 'call_end'
  | 'call_incoming'
  | 'call_missed'
  | 'category_open'
  | 'client_arrived'
  | 'dispute_opened'
  | 'dispute_resolved'
  | 'gallery_photo_moderated'
  | 'pro_relance'
  | 'rebook_reminder'
  | 'review_received'
  | 'review_reply'
  | 'salon_marketing'
  | 'team_absence'
  | 'team_assigned'
  | 'team_booking_changed'
  | 'team_join_decided'
  | 'team_join_request'
  | 'trip_arrived'
  | 'trip_en_route'
  | 'urgent_request'
  | 'waitlist_slot_free';

export interface Notification {
  id: string;
  user_id: string;
  type: NotificationType;
  /** French; `renderNotification` gives the reader's language. */
  title: string;
  body: string;
  booking_id: string | null;
  read_at: string | null;
  created_at: string;
  /** Flat extras of the type, such as `professional_id`. */
  data: Record<string, unknown>;
}
