import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useAuth } from '@/account/session';
import { api } from '@/core/api/backend';
import { walletDesignText } from '@/core/domain/walletDesignText';
import { useLang } from '@/pro/kit';

const walletThemesQuery = (salonId: string | undefined) =>
  queryOptions({
    queryKey: ['salon-wallet-themes', salonId],
    queryFn: () => api.salon.walletThemes(),
    enabled: salonId !== undefined,
    retry: false,
  });

/** The salon's card design, and the one that is picked but not saved yet. */
export function useWalletTheme() {
  const { profile } = useAuth();
  const text = walletDesignText(useLang().lang);
  const queryClient = useQueryClient();
  const options = walletThemesQuery(profile?.id);
  const themes = useQuery(options);
  const [picked, setPicked] = useState<number | null>(null);
  const save = useMutation({
    meta: { about: () => text.title },
    mutationFn: (id: number) => api.salon.setWalletTheme(id),
    onSuccess: (state, id) => {
      queryClient.setQueryData(options.queryKey, state);
      // Another one may have been picked meanwhile.
      setPicked((now) => (now === id ? null : now));
    },
  });

  return {
    themes,
    picked,
    save,
    pick: (id: number) => {
      // "Saved" is said of the design on screen.
      if (save.isSuccess) save.reset();
      setPicked(id);
    },
  };
}
