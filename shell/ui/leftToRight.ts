import { Platform } from 'react-native';

/**
 * For a row that scrolls sideways and has to be scrolled by code: each platform counts the offset of
 * a mirrored row in its own way. Let such a row run left to right, and mirror what is in it. A
 * browser takes the direction as a property, and phones as a style.
 */
export const leftToRight = {
  props: (Platform.OS === 'web' ? { dir: 'ltr' } : {}) as object,
  style: Platform.OS === 'web' ? {} : ({ direction: 'ltr' } as const),
};
