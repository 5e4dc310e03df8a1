import { useEffect } from 'react';

import { api, isSupabaseConfigured } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';
import { appState } from '@/platform/appState';

/** Tells the backend every minute that the user is there; others read it as "last seen". */
export function useActivePing(isSignedIn: boolean): void {
  useEffect(() => {
    if (!isSignedIn || !isSupabaseConfigured) return;
    const ping = () => {
      if (appState.current() === 'active') api.messages.touch().catch(() => {});
    };
    ping();
    const timer = setInterval(ping, MINUTE_MS);
    const stopListening = appState.subscribe(ping);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isSignedIn]);
}
