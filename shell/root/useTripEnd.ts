import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAuth } from '@/account/session';
import { endSharingIfOver, sharingSupported } from '@/core/trip/positionSharing';
import { appState } from '@/platform/appState';

/**
 * Stops sharing the phone's position when its trip turns out to be over: at the start, on each
 * return to the app, and after whatever was done in it, such as starting the job.
 */
export function useTripEnd(): void {
  const { ready } = useAuth();
  const queryClient = useQueryClient();
  useEffect(() => {
    if (!ready || !sharingSupported) return;
    void endSharingIfOver();
    const ignoreReturns = appState.subscribe((activity) => {
      if (activity === 'active') void endSharingIfOver();
    });
    const ignoreWrites = queryClient.getMutationCache().subscribe((event) => {
      if (event.type === 'updated' && event.action.type === 'success') void endSharingIfOver();
    });
    return () => {
      ignoreReturns();
      ignoreWrites();
    };
  }, [ready, queryClient]);
}
