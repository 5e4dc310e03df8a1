import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import type { WebPageHandle, WebPageSource } from '@/platform/types';
import { liquidReady } from '@/shell/liquid';
import { useTheme } from '@/shell/theme';

import { pathOf, type ProPlace } from '../proPaths';
import { createLeaveRequest } from './createLeaveRequest';
import {
  askForSession,
  sessionSource,
  webSessionToken,
  type SessionRefusal,
} from './openWebSession';
import type { PageTab, ShellMessage } from './pageMessages';
import type { WantedPath } from './siteMessageOutcome';

/** What is known of the pages, until they are opened anew. */
interface PagesState {
  /** Null until there is a session for them. */
  source: WebPageSource | null;
  refusal: SessionRefusal | null;
  hasFailed: boolean;
  isLoaded: boolean;
  /** Null until a page has said that it listens. */
  tabs: readonly PageTab[] | null;
  /** Where the page says it is. */
  sitePath: string | null;
  canGoBack: boolean;
  isEdgeToEdge: boolean;
}

const CLOSED: PagesState = {
  source: null,
  refusal: null,
  hasFailed: false,
  isLoaded: false,
  tabs: null,
  sitePath: null,
  canGoBack: false,
  isEdgeToEdge: false,
};

/** How long a page may take to get where it was sent. */
const NAVIGATION_MS = 4000;

export type WebPages = ReturnType<typeof useWebPages>;

/**
 * The space's web pages, for the paths without a screen of the app. They open when one `isNeeded`
 * for the first time, since the server gives few sessions, and then stay.
 */
export function useWebPages(place: ProPlace, isNeeded: boolean) {
  const { locale } = useI18n();
  const { pref } = useTheme();
  const [state, setState] = useState(CLOSED);
  const update = useCallback(
    (changes: Partial<PagesState>) => setState((known) => ({ ...known, ...changes })),
    [],
  );

  const [openings, setOpenings] = useState(0);
  if (isNeeded && openings === 0) setOpenings(1);
  const formNow = useEffectEvent(() => ({
    isArabic: locale === 'ar',
    theme: pref,
    next: place.path,
  }));
  useEffect(() => {
    if (openings === 0) return;
    const run = new AbortController();
    const form = formNow();
    void askForSession(webSessionToken, run.signal).then((answer) => {
      if (run.signal.aborted) return;
      if (typeof answer === 'object' && answer !== null) {
        update({ source: sessionSource({ ...form, token: answer.token }) });
      } else {
        update({ refusal: answer, hasFailed: true });
        liquidReady();
      }
    });
    return () => run.abort();
  }, [openings, update]);

  const view = useRef<WebPageHandle>(null);
  const send = useCallback(
    (message: ShellMessage) => view.current?.send(JSON.stringify(message)),
    [],
  );
  const [leaving] = useState(createLeaveRequest);
  useEffect(() => leaving.forget, [leaving]);

  const isLive = state.tabs !== null;
  const wanted = useRef<WantedPath>(null);
  /** Where the space has gone while no page listened. */
  const untold = useRef<string>(null);
  const tell = useEffectEvent((href: string) => {
    wanted.current = { path: pathOf(href), until: Date.now() + NAVIGATION_MS };
    if (isLive) send({ type: 'navigate', href });
    else untold.current = href;
  });
  const { asked } = place;
  useEffect(() => {
    if (asked) tell(asked.href);
  }, [asked]);

  return {
    ...state,
    isLive,
    update,
    view,
    send,
    leaving,
    wanted,
    untold,
    /** Leaves the page on screen, unless it objects. */
    askThen: (leave: () => void) => {
      if (isLive && view.current) leaving.ask(leave, () => send({ type: 'leave-request' }));
      else leave();
    },
    openAgain: () => {
      setState(CLOSED);
      setOpenings(openings + 1);
    },
  };
}
