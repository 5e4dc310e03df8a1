import type { Profile } from '@/core/api/records';

/** Only an active professional gets past the first gate. */
export const showProGate = (
  ready: boolean,
  profile: Pick<Profile, 'role' | 'status'> | null,
): boolean => ready && !(profile?.role === 'professional' && profile.status === 'active');

/** A professional whose file the backend says there is none of. */
export const showNoDossier = (
  role: Profile['role'] | undefined,
  { isSuccess, data }: { isSuccess: boolean; data?: unknown },
): boolean => role === 'professional' && isSuccess && data === null;
