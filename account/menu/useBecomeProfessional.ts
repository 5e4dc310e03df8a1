import { useMutation, useQueryClient } from '@tanstack/react-query';

import { useAuth } from '@/account/session';
import { api } from '@/core/api/backend';

import { PRO_STATUS_KEY } from './accountQueries';

/** Adds a professional's file to the account, which stays a client's too. */
export function useBecomeProfessional() {
  const queryClient = useQueryClient();
  const { refreshProfile } = useAuth();
  return useMutation({
    meta: { quiet: true },
    mutationFn: () => api.becomeProfessional(),
    onSuccess: async () => {
      void queryClient.invalidateQueries({ queryKey: PRO_STATUS_KEY });
      await refreshProfile();
    },
  });
}
