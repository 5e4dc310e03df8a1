import type { StopVibration, Vibrate } from './types';

let timer: ReturnType<typeof setInterval> | undefined;

// Many browsers have no such function, and those that do refuse it before the first touch.
const buzz = (steps: number | number[]) => {
  if (typeof navigator.vibrate === 'function') navigator.vibrate(steps);
};

export const vibrate: Vibrate = (pattern = 400, repeat = false) => {
  clearInterval(timer);
  // The browser's patterns begin with a buzz, the phone's with a pause.
  const steps = typeof pattern === 'number' ? [pattern] : pattern.slice(1);
  buzz(steps);
  const length = steps.reduce((sum, step) => sum + step, 0);
  // A browser plays a pattern once.
  if (repeat) timer = setInterval(() => buzz(steps), length);
};

export const stopVibration: StopVibration = () => {
  clearInterval(timer);
  buzz(0);
};
