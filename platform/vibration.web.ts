import type { StopVibration, Vibrate } from './types';

// Many browsers have no such function, and those that do refuse it before the first touch.
export const vibrate: Vibrate = (pattern = 400) => {
  // The browser's patterns begin with a buzz, the phone's with a pause.
  const steps = typeof pattern === 'number' ? [pattern] : pattern.slice(1);
  if (typeof navigator.vibrate === 'function') navigator.vibrate([...steps]);
};

export const stopVibration: StopVibration = () => {
  if (typeof navigator.vibrate === 'function') navigator.vibrate(0);
};
