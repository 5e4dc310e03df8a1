import { useMutation } from '@tanstack/react-query';

import { api } from '@/core/api/backend';

import { useAuth } from './AuthContext';
import { forgetOwner } from './forgetOwner';

/** Deletes the account for good, given its password; `leave` opens what a guest may see. */
export function useDeleteAccount(leave: () => void) {
  const { signOut, profile } = useAuth();
  return useMutation({
    meta: { about: 'settings.deleteAccount' },
    mutationFn: async (password: string) => {
      await api.deleteMyAccount(password);
      // It is gone, whatever follows; and its screen may be too, so that the way on stands here.
      await signOut().catch(() => {});
      await forgetOwner(profile?.id);
      leave();
    },
  });
}
