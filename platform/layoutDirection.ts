import { I18nManager } from 'react-native';

import type { LayoutDirection } from './types';

/** Phones fix the direction when the app starts. */
export const layoutDirection: LayoutDirection = {
  isRightToLeft: () => I18nManager.isRTL,
  mirrorsSides: () => I18nManager.isRTL && I18nManager.doLeftAndRightSwapInRTL,
  setRightToLeft: (rightToLeft) => {
    I18nManager.allowRTL(rightToLeft);
    I18nManager.forceRTL(rightToLeft);
    return { needsReload: I18nManager.isRTL !== rightToLeft };
  },
  subscribe: () => () => {},
};
