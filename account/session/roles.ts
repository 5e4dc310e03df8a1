import type { Profile } from '@/core/api/records';

/** Moderators work in the back office only. */
export const isAdmitted = ({ role }: Profile): boolean => role !== 'moderator';

/** Whether favourites and reminders make sense for this account. */
export const booksAsClient = (profile: Profile | null): boolean =>
  profile?.role === 'customer' || profile?.role === 'admin';
