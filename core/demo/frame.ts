import type { DemoStore } from './DemoStore';

export type CurrentUserId = () => string | null | undefined;

/** What all demo groups share. */
export interface DemoFrame {
  readonly store: DemoStore;
  readonly currentUserId: CurrentUserId;
}

export const createDemoFrame = (store: DemoStore, currentUserId: CurrentUserId): DemoFrame => ({
  store,
  currentUserId,
});
