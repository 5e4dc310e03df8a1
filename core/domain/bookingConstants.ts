export const PROFILE_REPORT_CATEGORIES = ['inappropriate', 'safety', 'other'] as const;
export type ProfileReportCategory = (typeof PROFILE_REPORT_CATEGORIES)[number];

/** The come-back messages a professional can send a past client. */
export const RELANCE_TEMPLATES = ['miss', 'slot', 'next'] as const;
export type RelanceTemplate = (typeof RELANCE_TEMPLATES)[number];

/** What a booking card reads when the backend has no procedure for cards. */
export const BOOKING_CARD_COLUMNS =
  'id,status,expires_at,scheduled_start,service_id,service_name,category_name,location_mode,professional_id';
