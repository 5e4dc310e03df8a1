import { PixelRatio } from 'react-native';

/** How much larger than usual the phone writes. */
export const letterScale = (): number => Math.max(1, PixelRatio.getFontScale());

/**
 * For words in a row that wraps: what stands beside them goes below before it breaks a long one,
 * however large the phone writes.
 */
export const roomForWords = (points = 100) => ({ minWidth: points * letterScale() });
