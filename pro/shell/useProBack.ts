import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/onHardwareBack';

import { proBack, topBack } from './backRules';
import { proNativeScreen } from './nativeScreens';
import { HOME_PATH, isCandidateRoot, isTabRoot } from './proPaths';
import type { ProNavigation } from './useProNavigation';
import type { ProStanding } from './useProStanding';

interface ProBackOptions {
  standing: ProStanding;
  navigation: ProNavigation;
  /** The tab bar leads everywhere. */
  hasTabs: boolean;
  switchToClient: () => void;
}

/**
 * Follows the phone's back button, and answers what the one of the top bar does: undefined when
 * there is none.
 */
export function useProBack(options: ProBackOptions): (() => void) | undefined {
  const { standing, navigation, hasTabs, switchToClient } = options;
  const { place, go, stepBack } = navigation;
  const { path } = place;

  const isCandidate = standing.hasDossier && !standing.approved;
  const isCandidateHome = isCandidate && isCandidateRoot(path);
  const isCandidateSub =
    isCandidate && !isCandidateHome && proNativeScreen(path, false) !== undefined;
  const isSubPage = hasTabs && !isTabRoot(path);

  const isFocused = useIsFocused();
  const onBack = useEffectEvent(() => {
    const backInside = () => {
      if (isCandidateSub) go(HOME_PATH);
      else if (isSubPage) stepBack();
      else return false;
      return true;
    };
    const answer = proBack(isFocused, backInside, false);
    if (answer === 'client') switchToClient();
    return answer !== 'default';
  });
  useEffect(() => onHardwareBack(() => onBack()), []);

  const actions = {
    none: undefined,
    toCandidateHome: () => go(HOME_PATH),
    subPage: stepBack,
    switchToClient,
    leaveToClient: switchToClient,
    webBack: undefined,
  };
  return actions[
    topBack({
      gate: standing.barrier?.kind === 'account',
      candidateSub: isCandidateSub,
      subPage: isSubPage,
      candidateHome: isCandidateHome,
      offline: false,
      ready: hasTabs,
      canGoBack: false,
    })
  ];
}
