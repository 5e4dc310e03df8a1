import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the system needs beside a phone held sideways: for a notch, or for its own buttons. */
export function useSideEdge(): number {
  const { left, right } = useSafeAreaInsets();
  return Math.max(left, right);
}
