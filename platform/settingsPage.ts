import { Linking } from 'react-native';

import type { OpenSettingsPage } from './types';

export const openSettingsPage: OpenSettingsPage = async () => {
  try {
    await Linking.openSettings();
    return true;
  } catch {
    return false;
  }
};
