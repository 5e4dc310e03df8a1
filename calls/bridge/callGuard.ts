import { useEffect } from 'react';

/** Between an answer on the phone's call screen and the moment when ours is there. */
const ANSWER_GRACE_MS = 30_000;

/** What keeps the app from restarting on a new version of itself, which would cut a call. */
export function createCallGuard() {
  let openScreens = 0;
  let lastAnswer: number | null = null;
  return {
    screenOpened: (): void => {
      openScreens += 1;
    },
    screenClosed: (): void => {
      openScreens = Math.max(0, openScreens - 1);
    },
    markAnswered: (now = Date.now()): void => {
      lastAnswer = now;
    },
    reloadBlocked: (callBusy: boolean, now = Date.now()): boolean =>
      openScreens > 0 || callBusy || (lastAnswer !== null && now - lastAnswer < ANSWER_GRACE_MS),
  };
}

const guard = createCallGuard();

export const markCallAnswered = (): void => guard.markAnswered();
export const reloadBlocked = (callBusy: boolean): boolean => guard.reloadBlocked(callBusy);

/** For each call screen, while it is shown. */
export function useCallScreenOpen(): void {
  useEffect(() => {
    guard.screenOpened();
    return guard.screenClosed;
  }, []);
}
