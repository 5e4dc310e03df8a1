import { use, useEffect, useRef, useState } from 'react';
import { Platform, type GestureResponderEvent, type GestureResponderHandlers } from 'react-native';

import { PageHold } from '@/shell/ui/PageHold';

export interface Offset {
  dx: number;
  dy: number;
}

const still: Offset = { dx: 0, dy: 0 };

interface Finger {
  id: string;
  pageX: number;
  pageY: number;
}

/** Below this travel a release was a tap. */
const TAP_PX = 2;

/** Follows one finger, or the mouse, and tells how far it went when it lets go. */
export function useMapDrag(onDrop: (offset: Offset) => void) {
  const [offset, setOffset] = useState<Offset | null>(null);
  const start = useRef<Finger | null>(null);
  const latest = useRef(still);

  // A second finger must not make the map jump.
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const from = start.current;
    if (!from) return still;
    const touch = [nativeEvent, ...(nativeEvent.touches ?? [])].find(
      ({ identifier }) => identifier === from.id,
    );
    if (touch) {
      latest.current = { dx: touch.pageX - from.pageX, dy: touch.pageY - from.pageY };
    }
    return latest.current;
  };
  const holdPage = use(PageHold);
  const end = () => {
    start.current = null;
    setOffset(null);
    holdPage(false);
  };
  // A map that goes away under the finger hears of no end.
  useEffect(() => () => holdPage(false), [holdPage]);

  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: ({ nativeEvent }) => {
      const { identifier, pageX, pageY } = nativeEvent;
      start.current = { id: identifier, pageX, pageY };
      latest.current = still;
      // The page around the map would otherwise scroll away with it. Android's asks for this answer
      // before it takes the finger; iOS's asks nobody (react-native issue 32306).
      if (Platform.OS === 'ios') holdPage(true);
      return true;
    },
    onResponderMove: (event) => setOffset(follow(event)),
    onResponderRelease: (event) => {
      const dropped = follow(event);
      end();
      if (Math.abs(dropped.dx) + Math.abs(dropped.dy) >= TAP_PX) onDrop(dropped);
    },
    onResponderTerminate: end,
  };
  return { handlers, isDragging: offset !== null, offset: offset ?? still };
}
