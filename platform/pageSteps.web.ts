import type { PageSteps } from './types';

/**
 * A browser that has nowhere to go back to says nothing. One that is busy may take a second, and must
 * be waited for: the router would take its late answer for a step back out of the next screen.
 */
const LONGEST_WAIT_MS = 5000;

/**
 * The router knows one entry of the browser's history for each of its screens, by an id. The steps
 * are further entries with the same id, so that it takes them for one. It rewrites the entry on top;
 * those beneath keep their number.
 */
let steps = 0;
let wanted = 0;
let goingBack: Promise<void> | null = null;
let onStepBack: (() => void) | null = null;
let onArrival: (() => void) | null = null;

const goBack = (count: number) =>
  new Promise<void>((resolve) => {
    const arrive = () => {
      clearTimeout(limit);
      onArrival = null;
      goingBack = null;
      resolve();
    };
    const limit = setTimeout(arrive, LONGEST_WAIT_MS);
    onArrival = arrive;
    window.history.go(-count);
  });

const numberOf = (entry: unknown): number | null => {
  const step = (entry as { step?: unknown } | null)?.step;
  return typeof step === 'number' ? step : null;
};

function hear(event: PopStateEvent) {
  const step = numberOf(event.state);
  if (!onArrival && (step === null || !onStepBack)) return;
  // The router would open the screen anew.
  event.stopImmediatePropagation();
  if (onArrival) onArrival();
  else if (step !== null) {
    // The same number is one that was left beneath when the page was reloaded.
    const isBack = step <= steps;
    steps = step;
    if (isBack) onStepBack?.();
  }
}

// This module loads before the router listens, so it hears first.
window.addEventListener('popstate', hear);

export const pageSteps: PageSteps = {
  keep: async (count) => {
    const { history } = window;
    wanted = count;
    // An entry that is added while the browser is still going back gets lost.
    while (goingBack) await goingBack;
    while (steps < wanted) {
      const entry = history.state as object | null;
      history.replaceState({ ...entry, step: steps }, '');
      history.pushState(entry, '');
      steps++;
    }
    if (steps > wanted) {
      const surplus = steps - wanted;
      steps = wanted;
      goingBack = goBack(surplus);
      await goingBack;
    }
  },

  onBack: (handler) => {
    onStepBack = handler;
    return () => {
      // The next showing of a screen may begin before the last one ends.
      if (onStepBack !== handler) return;
      onStepBack = null;
      steps = 0;
      wanted = 0;
    };
  },
};
