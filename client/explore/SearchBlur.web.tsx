import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { blurIntensity } from './blurIntensity';
import type { SearchBlurProps } from './SearchVeil';

/** In pixels, for one step of the phones' intensity. */
const PIXELS = 0.2;

/** The phones' blur view would change the page's colours in a browser, even at rest. */
export function SearchBlur({ progress }: SearchBlurProps) {
  const blurred = useAnimatedStyle(() => {
    const pixels = blurIntensity(progress.get()) * PIXELS;
    return { backdropFilter: pixels > 0 ? `blur(${pixels}px)` : 'none' } as object;
  });
  return <Animated.View style={[StyleSheet.absoluteFill, blurred]} />;
}
