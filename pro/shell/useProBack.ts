import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';

import { proBack, topBack } from './backRules';
import { proNativeScreen } from './nativeScreens';
import { HOME_PATH, isCandidateRoot, isTabRoot } from './proPaths';
import type { ProNavigation } from './useProNavigation';
import type { ProStanding } from './useProStanding';
import type { WebPages } from './web/useWebPages';

interface ProBackOptions {
  standing: ProStanding;
  navigation: ProNavigation;
  /** The tab bar leads everywhere. */
  hasTabs: boolean;
  pages: WebPages;
  /** No page of the space could be opened, and no screen stands in its place. */
  isOffline: boolean;
  switchToClient: () => void;
  /** Asks the page on screen first. */
  leaveToClient: () => void;
}

/**
 * Follows the phone's back button, and answers what the one of the top bar does: undefined when
 * there is none.
 */
export function useProBack(options: ProBackOptions): (() => void) | undefined {
  const { standing, navigation, hasTabs, pages, switchToClient, leaveToClient } = options;
  const { place, go, stepBack } = navigation;
  const { path } = place;

  const isCandidate = standing.hasDossier && !standing.approved;
  const isCandidateHome = isCandidate && isCandidateRoot(path);
  const isCandidateSub =
    isCandidate && !isCandidateHome && proNativeScreen(path, false) !== undefined;
  const isSubPage = hasTabs && !isTabRoot(path);

  const webBack = () => pages.askThen(() => pages.view.current?.goBack());
  const isFocused = useIsFocused();
  const onBack = useEffectEvent(() => {
    const backInside = () => {
      if (isCandidateSub) go(HOME_PATH);
      else if (isSubPage) stepBack();
      else return false;
      return true;
    };
    const answer = proBack(isFocused, backInside, pages.canGoBack);
    if (answer === 'web') webBack();
    if (answer === 'client') leaveToClient();
    return answer !== 'default';
  });
  useEffect(() => onHardwareBack(() => onBack()), []);

  const actions = {
    none: undefined,
    toCandidateHome: () => go(HOME_PATH),
    subPage: stepBack,
    switchToClient,
    leaveToClient,
    webBack,
  };
  return actions[
    topBack({
      gate: standing.barrier?.kind === 'account',
      candidateSub: isCandidateSub,
      subPage: isSubPage,
      candidateHome: isCandidateHome,
      offline: options.isOffline,
      ready: hasTabs,
      canGoBack: pages.canGoBack,
    })
  ];
}
