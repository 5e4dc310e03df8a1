import { Platform } from 'react-native';

import type { OpenAsPage } from './types';

export const openAsPage: OpenAsPage = async (address) => {
  try {
    // Looked up here: an installed app that is older than this code may lack it.
    const browser = await import('expo-web-browser');
    if (Platform.OS !== 'android') {
      await browser.openBrowserAsync(address);
      return;
    }
    const found = await browser.getCustomTabsSupportingBrowsersAsync();
    // Unless a browser is named, Android gives the address back to us.
    const browserPackage =
      found.defaultBrowserPackage ?? found.preferredBrowserPackage ?? found.browserPackages[0];
    if (browserPackage) await browser.openBrowserAsync(address, { browserPackage });
  } catch {
    // As on a phone without a browser.
  }
};
