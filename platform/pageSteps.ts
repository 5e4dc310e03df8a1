import type { PageSteps } from './types';

// A phone asks the screen itself: see `onHardwareBack`.
export const pageSteps: PageSteps = { keep: async () => {}, onBack: () => () => {} };
