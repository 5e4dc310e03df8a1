import { DevSettings } from 'react-native';
import * as Updates from 'expo-updates';

import type { ReloadApp } from './types';

export const reloadApp: ReloadApp = async () => {
  // The update client refuses to reload a development build.
  if (__DEV__) DevSettings.reload();
  else await Updates.reloadAsync();
};
