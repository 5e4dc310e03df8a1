import { useEffect, useState, type ComponentType } from 'react';

import { lazyScreen } from '@/shell/ui/lazyScreen';

type Screens = typeof import('./screens');

let screens: Screens | undefined;

async function loadLaterScreens(): Promise<Screens> {
  screens ??= await import('./screens');
  return screens;
}

/** A screen of `screens.ts` for a route, which so does not load it at the app's start. */
export function laterScreen<Name extends keyof Screens>(name: Name): Screens[Name] {
  type Loaded = ComponentType<object>;
  const Late = lazyScreen(async () => (await loadLaterScreens())[name] as Loaded);

  function LaterScreen(props: object) {
    // At once when the screens are there, as they nearly always are.
    const [Screen] = useState(() => (screens?.[name] as Loaded | undefined) ?? Late);
    return <Screen {...props} />;
  }
  return LaterScreen as Screens[Name];
}

const FIRST_SCREEN_MS = 2500;

/** Loads them ahead, once the first screen has had the phone and the network to itself. */
export function useLaterScreens(): void {
  useEffect(() => {
    const timer = setTimeout(() => {
      // Without a network each of them says so when it is opened.
      loadLaterScreens().catch(() => {});
    }, FIRST_SCREEN_MS);
    return () => clearTimeout(timer);
  }, []);
}
