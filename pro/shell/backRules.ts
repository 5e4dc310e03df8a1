type BackPress = 'default' | 'shell' | 'web' | 'client';

/** What the phone's back button does; `stepBack` goes back inside the space and says if it did. */
export function proBack(isFocused: boolean, stepBack: () => boolean, canPageGoBack: boolean) {
  // Another screen stands above the space and answers for itself.
  if (!isFocused) return 'default' satisfies BackPress;
  if (stepBack()) return 'shell' satisfies BackPress;
  return (canPageGoBack ? 'web' : 'client') satisfies BackPress;
}

export type TopBack =
  'none' | 'switchToClient' | 'toCandidateHome' | 'subPage' | 'leaveToClient' | 'webBack';

export interface TopBackState {
  /** A gate stands in place of the space. */
  gate: boolean;
  /** A candidate is on a page beneath the application. */
  candidateSub: boolean;
  /** Not the first page of a tab. */
  subPage: boolean;
  candidateHome: boolean;
  offline: boolean;
  /** The tab bar is there to go elsewhere. */
  ready: boolean;
  canGoBack: boolean;
}

/** What the back button of the top bar does; without one, the tab bar leads everywhere. */
export function topBack(state: TopBackState): TopBack {
  const { gate, candidateSub, subPage, candidateHome, offline, ready, canGoBack } = state;
  if (gate) return 'switchToClient';
  if (ready && !subPage && !candidateHome && !offline) return 'none';
  if (candidateSub) return 'toCandidateHome';
  if (subPage) return 'subPage';
  if (candidateHome) return 'switchToClient';
  if (offline) return 'leaveToClient';
  return canGoBack ? 'webBack' : 'leaveToClient';
}
