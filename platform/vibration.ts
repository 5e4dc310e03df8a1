import { Vibration } from 'react-native';

import type { StopVibration, Vibrate } from './types';

export const vibrate: Vibrate = (pattern = 400, repeat = false) =>
  Vibration.vibrate(typeof pattern === 'number' ? pattern : [...pattern], repeat);

export const stopVibration: StopVibration = () => Vibration.cancel();
