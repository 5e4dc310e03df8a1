import { lazy, Suspense } from 'react';

const FIRST_SCREEN_MS = 2500;

/**
 * The liquid and its animation library come after the first screen, which would else wait for them
 * in a browser. Until then a change of space simply navigates.
 */
const LiquidOverlay = lazy(async () => {
  await new Promise((resolve) => setTimeout(resolve, FIRST_SCREEN_MS));
  const overlay = await import('./LiquidOverlay');
  return { default: overlay.LiquidOverlay };
});

export const LateLiquidOverlay = () => (
  <Suspense>
    <LiquidOverlay />
  </Suspense>
);
