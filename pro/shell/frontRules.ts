import { isConversationPage } from './proPaths';
import type { ProBarrier } from './useProStanding';

/** What stands in front in the space. The web page lies beneath it, and keeps what it holds. */
export type Front = 'barrier' | 'refused' | 'screen' | 'pageFailed' | 'cover' | 'page';

interface FrontState {
  barrier: ProBarrier['kind'] | null;
  /** The server opens no session for the web pages, and a retry would not help. */
  isRefused: boolean;
  hasDossier: boolean;
  /** The path has a screen of the app. */
  hasScreen: boolean;
  hasPageFailed: boolean;
  isPageReady: boolean;
}

export function frontOf(state: FrontState): Front {
  if (state.barrier === 'tempPassword' || state.barrier === 'account') return 'barrier';
  if (state.isRefused) return 'refused';
  if (state.barrier) return 'barrier';
  if (!state.hasDossier) return 'cover';
  if (state.hasScreen) return 'screen';
  if (state.hasPageFailed) return 'pageFailed';
  return state.isPageReady ? 'page' : 'cover';
}

interface BarsState extends Pick<FrontState, 'barrier'> {
  front: Front;
  /** The tab bar leads everywhere. */
  hasTabs: boolean;
  path: string;
}

/** Which of the space's bars are drawn around what is in front. */
export function barsOf({ front, barrier, hasTabs, path }: BarsState) {
  // A conversation's page has bars of its own.
  const isBare =
    (front === 'barrier' && barrier === 'tempPassword') ||
    (front === 'page' && hasTabs && isConversationPage(path));
  const showsTabs =
    hasTabs && !isBare && front !== 'refused' && (front !== 'barrier' || barrier === 'alerts');
  return { isBare, showsTabs };
}
