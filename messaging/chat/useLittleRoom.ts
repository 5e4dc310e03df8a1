import { useWindowDimensions } from 'react-native';

import { useKeyboardOpen } from '@/shell/ui/useKeyboardOpen';

const LOW_SCREEN = 500;

/** Under a keyboard, or on a phone held sideways, the messages need all the room there is. */
export function useLittleRoom(): boolean {
  const isKeyboardOpen = useKeyboardOpen();
  return useWindowDimensions().height < LOW_SCREEN || isKeyboardOpen;
}
