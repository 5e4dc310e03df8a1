import { interpolate } from 'react-native-reanimated';

const MAX_BLUR = 12;

/** Nothing at first: a faint blur looks like a fault of the screen. */
export function blurIntensity(progress: number): number {
  'worklet';
  return interpolate(progress, [0.15, 1], [0, MAX_BLUR], 'clamp');
}
