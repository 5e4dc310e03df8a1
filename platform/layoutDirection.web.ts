import type { LayoutDirection } from './types';

const listeners = new Set<() => void>();

/** The page's own direction, which the browser applies at once and without a reload. */
export const layoutDirection: LayoutDirection = {
  isRightToLeft: () => document.documentElement.dir === 'rtl',
  mirrorsSides: () => false,
  setRightToLeft: (rightToLeft) => {
    const direction = rightToLeft ? 'rtl' : 'ltr';
    if (document.documentElement.dir !== direction) {
      document.documentElement.dir = direction;
      listeners.forEach((listener) => listener());
    }
    return { needsReload: false };
  },
  subscribe: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
