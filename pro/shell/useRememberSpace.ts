import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { plainStorage } from '@/platform/plainStorage';
import { SPACE_KEY } from '@/shell/ui';

const remember = (space: 'pro' | 'client') =>
  void plainStorage.setItem(SPACE_KEY, space).catch(() => {});

/** The app starts next time in the space that was last in use. */
export function useRememberSpace(isSignedIn: boolean): void {
  const onLeave = useEffectEvent(() => {
    // A browser's back arrow asks nobody here. A phone also unmounts the space when it restarts the
    // app for another language, which must come back to it.
    if (Platform.OS === 'web' && isSignedIn) remember('client');
  });
  useEffect(() => {
    remember('pro');
    return () => onLeave();
  }, []);
}
