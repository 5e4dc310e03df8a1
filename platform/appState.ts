import { AppState } from 'react-native';

import type { AppActivity, AppStateAdapter } from './types';

const activityOf = (state: string | null): AppActivity =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppStateAdapter = {
  current: () => activityOf(AppState.currentState),
  subscribe: (listener) => {
    const subscription = AppState.addEventListener('change', (state) =>
      listener(activityOf(state)),
    );
    return () => subscription.remove();
  },
};
