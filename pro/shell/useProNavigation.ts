import { useNavigation } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { pageSteps } from '@/platform/pageSteps';
import { guardedLeave } from '@/shell/root/leaveGuard';
import { useParameters } from '@/shell/root/useParameters';

import { openNativeLink } from './proHub';
import { firstPath, goBack, goTo, pathOf, type ProPlace } from './proPaths';

export interface ProNavigation {
  place: ProPlace;
  /** Asks first when something is unsaved. */
  go: (href: string) => void;
  /** Back inside the space, asking first. */
  stepBack: () => void;
  /** Where a web page has gone by itself. */
  follow: (path: string) => void;
}

export function useProNavigation(approved: boolean): ProNavigation {
  const { page, tab } = useParameters<{ page?: string; tab?: string }>();
  const addressed = firstPath(page, tab);
  const [place, setPlace] = useState<ProPlace>({ path: addressed, query: {}, history: [] });
  const { path, history } = place;
  const depth = history.length;

  const go = useCallback(
    (href: string) => {
      if (approved && openNativeLink(href)) return;
      const move = () => setPlace((from) => goTo(from, href));
      if (pathOf(href) === path) move();
      else guardedLeave(move);
    },
    [approved, path],
  );
  const stepBack = useCallback(
    () => guardedLeave(() => setPlace((from) => goBack(from, approved))),
    [approved],
  );

  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  const onBrowserBack = useEffectEvent(async () => {
    if (!stepBack()) return;
    // Who stays needs the step again that the arrow has taken, and the address with it.
    await pageSteps.keep(depth);
    setParams({ page: path, tab: undefined });
  });
  useEffect(() => pageSteps.onBack(() => void onBrowserBack()), []);

  const isAddressed = addressed === path;
  useEffect(() => {
    let isOver = false;
    void pageSteps.keep(depth).then(() => {
      // A page that is reloaded in a browser opens the space here again.
      if (!isOver && !isAddressed) setParams({ page: path, tab: undefined });
    });
    return () => {
      isOver = true;
    };
  }, [depth, isAddressed, path, setParams]);

  const follow = useCallback((next: string) => setPlace((from) => ({ ...from, path: next })), []);
  return { place, go, stepBack, follow };
}
