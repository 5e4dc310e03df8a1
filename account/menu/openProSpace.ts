import type { QueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';

import type { ProfessionalStatus } from '@/core/api/records';
import { prepareProSpace } from '@/pro/shell';
import { liquidSwitch } from '@/shell/liquid';

/** `status` of the professional file; null without one, or for a guest, whom the app signs in. */
export function openProSpace(queryClient: QueryClient, status: ProfessionalStatus | null): void {
  const isApproved = status === 'approved';
  if (isApproved) prepareProSpace(queryClient).catch(() => {});
  void liquidSwitch(
    'down',
    () => router.push({ pathname: '/pro', params: isApproved ? { tab: 'compte' } : {} }),
    { wait: true },
  );
}
