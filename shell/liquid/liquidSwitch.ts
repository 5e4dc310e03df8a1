import { AccessibilityInfo } from 'react-native';

export type LiquidDirection = 'down' | 'up';

export interface LiquidRequest {
  direction: LiquidDirection;
  /** The navigation; it runs while the screen is covered. */
  go: () => void;
  /** The opened space will say with `liquidReady` that it has something to show. */
  wait: boolean;
}

type Show = (request: LiquidRequest) => void;

let showOnOverlay: Show | null = null;

/** For the overlay, while it is mounted. Returns how to withdraw it. */
export function provideLiquid(show: Show): () => void {
  showOnOverlay = show;
  return () => {
    if (showOnOverlay === show) showOnOverlay = null;
  };
}

/** Changes between the client and the pro space under a liquid that pours over the screen. */
export async function liquidSwitch(
  direction: LiquidDirection,
  go: () => void,
  { wait = false }: { wait?: boolean } = {},
): Promise<void> {
  const reducedMotion = await AccessibilityInfo.isReduceMotionEnabled().catch(() => false);
  if (reducedMotion || !showOnOverlay) go();
  else showOnOverlay({ direction, go, wait });
}
