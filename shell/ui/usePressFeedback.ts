import type { ViewStyle } from 'react-native';

import { useReducedMotion } from '@/shell/theme';

const shrunk: ViewStyle = { opacity: 0.9, transform: [{ scale: 0.98 }] };
const dimmed: ViewStyle = { opacity: 0.8 };

/** Gives the style to add to a control: `style={({ pressed }) => [styles.card, feedback(pressed)]}`. */
export function usePressFeedback(): (pressed: boolean) => ViewStyle | undefined {
  const feedback = useReducedMotion() ? dimmed : shrunk;
  return (pressed) => (pressed ? feedback : undefined);
}
