import type { NativeSyntheticEvent } from 'react-native';

interface KeyDown {
  key: string;
  preventDefault: () => void;
}

/**
 * What browsers expect of a control and React Native's types don't know. Phones ignore it.
 * Spread the result into the control.
 */

/** A toggle that is a button is "pressed" for a browser, and "selected" for a phone. */
export const pressedState = (pressed: boolean): object => ({ 'aria-pressed': pressed });

/** The space bar chooses a radio button, which react-native-web leaves to Enter alone. */
export const radioKeys = (onPress: (() => void) | undefined): object => ({
  onKeyDown: (event: KeyDown | NativeSyntheticEvent<KeyDown>) => {
    if ('key' in event && event.key === ' ') {
      event.preventDefault();
      onPress?.();
    }
  },
});
