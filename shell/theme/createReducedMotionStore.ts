export interface MotionSettings {
  isReduceMotionEnabled: () => Promise<boolean>;
  addEventListener: (
    event: 'reduceMotionChanged',
    listener: (reduced: boolean) => void,
    // A browser without media queries gives no subscription.
  ) => { remove: () => void } | undefined;
}

export interface ReducedMotionStore {
  get: () => boolean;
  subscribe: (listener: () => void) => () => void;
}

/** One subscription to the system's setting for however many components read it. */
export function createReducedMotionStore(settings: MotionSettings): ReducedMotionStore {
  let reduced = false;
  let stopListening: (() => void) | null = null;
  const listeners = new Set<() => void>();

  const update = (value: boolean) => {
    if (value === reduced) return;
    reduced = value;
    listeners.forEach((listener) => listener());
  };

  return {
    get: () => reduced,
    subscribe: (listener) => {
      listeners.add(listener);
      if (!stopListening) {
        const subscription = settings.addEventListener('reduceMotionChanged', update);
        stopListening = () => subscription?.remove();
        settings.isReduceMotionEnabled().then(update, () => {
          // Unknown: motion stays on until the setting is reported.
        });
      }
      return () => {
        listeners.delete(listener);
        if (listeners.size === 0) {
          stopListening?.();
          stopListening = null;
        }
      };
    },
  };
}
