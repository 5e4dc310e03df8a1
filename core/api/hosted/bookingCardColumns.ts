/** What a booking card reads when the backend has no procedure for cards. */
export const BOOKING_CARD_COLUMNS =
  'id,status,expires_at,scheduled_start,service_id,service_name,category_name,location_mode,professional_id';
