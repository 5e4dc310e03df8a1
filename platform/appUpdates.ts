import * as Updates from 'expo-updates';

import type { AppUpdates } from './types';

export const appUpdates: AppUpdates = {
  isEnabled: Updates.isEnabled && !__DEV__,
  download: async () => {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    return isAvailable && (await Updates.fetchUpdateAsync()).isNew;
  },
};
