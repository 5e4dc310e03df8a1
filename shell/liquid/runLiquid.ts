import type { LiquidRequest } from './liquidSwitch';

export const FILL_MS = 430;
export const DRAIN_MS = 370;
export const LONGEST_WAIT_MS = 350;

/**
 * How much later than planned an animation may end. A hidden browser tab draws no frames, so its
 * animations never end, and the navigation must not wait for them.
 */
export const LATE_MS = 400;

/** Each animation calls `onEnd` when it gets to its end without being interrupted. */
export interface LiquidMotion {
  fill: (onEnd: () => void) => void;
  drain: (onEnd: () => void) => void;
}

let startPendingDrain: (() => void) | null = null;

/** The space being opened has something to show, so the liquid may leave. */
export const liquidReady = (): void => startPendingDrain?.();

/** Plays one switch. Returns how to give it up, which also drops a navigation not yet made. */
export function runLiquid(
  { go, wait }: LiquidRequest,
  motion: LiquidMotion,
  onDone: () => void,
): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let step: 'filling' | 'covered' | 'draining' | 'over' = 'filling';

  const drain = () => {
    if (step !== 'covered') return;
    step = 'draining';
    startPendingDrain = null;
    clearTimeout(timer);
    timer = setTimeout(end, DRAIN_MS + LATE_MS);
    motion.drain(end);
  };

  const swap = () => {
    if (step !== 'filling') return;
    step = 'covered';
    clearTimeout(timer);
    if (wait) {
      startPendingDrain = drain;
      timer = setTimeout(drain, LONGEST_WAIT_MS);
    }
    try {
      go();
    } finally {
      if (!wait) drain();
    }
  };

  const end = () => {
    if (step !== 'draining') return;
    step = 'over';
    clearTimeout(timer);
    onDone();
  };

  timer = setTimeout(swap, FILL_MS + LATE_MS);
  motion.fill(swap);

  return () => {
    clearTimeout(timer);
    if (startPendingDrain === drain) startPendingDrain = null;
    step = 'over';
  };
}
