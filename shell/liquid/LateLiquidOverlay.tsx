import { lazy, Suspense } from 'react';

import { lateCode } from '@/platform/lateCode';

const FIRST_SCREEN_MS = 2500;

const Nothing = () => null;

/**
 * The liquid and its animation library come after the first screen, which would else wait for them
 * in a browser. Until then, or without it, a change of space simply navigates.
 */
const LiquidOverlay = lazy(async () => {
  await new Promise((resolve) => setTimeout(resolve, FIRST_SCREEN_MS));
  const overlay = await lateCode(() => import('./LiquidOverlay')).catch(() => null);
  return { default: overlay?.LiquidOverlay ?? Nothing };
});

export const LateLiquidOverlay = () => (
  <Suspense>
    <LiquidOverlay />
  </Suspense>
);
