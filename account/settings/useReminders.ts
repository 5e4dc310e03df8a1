import { useMutation } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { useAuth } from '@/account/session';
import { api } from '@/core/api/backend';

type Offsets = readonly number[];

/**
 * The reminders as the server last stored them. Changes run one after the other, each on what the
 * one before it has left, so that none undoes another.
 */
export function useReminders(offsets: Offsets) {
  const { refreshProfile } = useAuth();
  const [stored, setStored] = useState<Offsets>();
  const latest = useRef<Offsets>(undefined);

  const { mutateAsync, isPending, error } = useMutation({
    scope: { id: 'reminders' },
    mutationFn: async (change: (offsets: Offsets) => number[]) => {
      const asked = change(latest.current ?? offsets);
      const profile = await api.updateMe({ reminder_offsets: asked });
      latest.current = profile.reminder_offsets ?? asked;
      setStored(latest.current);
      void refreshProfile(profile);
    },
  });

  const save = (change: (offsets: Offsets) => number[]): Promise<boolean> =>
    mutateAsync(change).then(
      () => true,
      () => false,
    );
  return {
    reminders: stored ?? offsets,
    add: (minutes: number) =>
      save((now) => [...new Set([...now, minutes])].sort((one, other) => other - one)),
    remove: (minutes: number) => save((now) => now.filter((offset) => offset !== minutes)),
    isSaving: isPending,
    error,
  };
}
