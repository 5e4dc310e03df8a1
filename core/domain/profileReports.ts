/** Why a user reports somebody's profile. */
export const PROFILE_REPORT_CATEGORIES = ['inappropriate', 'safety', 'other'] as const;
export type ProfileReportCategory = (typeof PROFILE_REPORT_CATEGORIES)[number];
