import { useEffect } from 'react';

import { appState } from '@/platform/appState';
import { appUpdates } from '@/platform/appUpdates';
import { reloadApp } from '@/platform/reloadApp';
import type { AppActivity, AppStateAdapter, AppUpdates } from '@/platform/types';

/**
 * The photo picker, a permission question or a pull on the notifications also leave the app for a
 * moment. Restarting on the return from those would throw away a booking half written.
 */
const AWAY_MS = 5 * 60_000;

export interface UpdatePolicy {
  updates: AppUpdates;
  app: AppStateAdapter;
  reload: () => Promise<void>;
  isReloadBlocked: () => boolean;
}

/** Downloads a new version as soon as there is one, and starts it when the user comes back. */
export function followUpdates({ updates, app, reload, isReloadBlocked }: UpdatePolicy): () => void {
  if (!updates.isEnabled) return () => {};
  let isWaiting = false;
  let isBusy = false;
  let leftAt: number | null = null;

  async function fetchIfAny() {
    if (isBusy || isWaiting) return;
    isBusy = true;
    isWaiting = await updates.download().catch(() => false);
    isBusy = false;
  }

  function follow(activity: AppActivity) {
    if (activity === 'background') leftAt ??= Date.now();
    if (activity !== 'active') return;
    const wasAway = leftAt !== null && Date.now() - leftAt >= AWAY_MS;
    leftAt = null;
    if (!isWaiting) void fetchIfAny();
    else if (wasAway && !isReloadBlocked()) reload().catch(() => {});
  }

  void fetchIfAny();
  return app.subscribe(follow);
}

export function useOtaUpdates(isReloadBlocked: () => boolean): void {
  useEffect(
    () => followUpdates({ updates: appUpdates, app: appState, reload: reloadApp, isReloadBlocked }),
    [isReloadBlocked],
  );
}
