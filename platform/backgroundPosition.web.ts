import type { BackgroundPosition } from './types';

const unavailable = () => Promise.reject(new Error('A browser follows nobody in the background'));

export const backgroundPosition: BackgroundPosition = {
  isSupported: false,
  define: () => {},
  isSwitchedOn: async () => false,
  current: unavailable,
  start: unavailable,
  stop: async () => {},
};
