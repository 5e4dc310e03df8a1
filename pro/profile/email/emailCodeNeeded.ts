import type { Profile } from '@/core/api/records';
import { displayEmail } from '@/core/domain/phoneLogin';

/** Whether the professional has an address that nobody has confirmed yet. */
export const emailCodeNeeded = (profile: Profile | null): boolean =>
  profile?.role === 'professional' &&
  displayEmail(profile.email) !== null &&
  !profile.email_verified_at;
