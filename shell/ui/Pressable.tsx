import { QueryClientContext, type Mutation, type QueryClient } from '@tanstack/react-query';
import { use, useEffect, useRef } from 'react';
import {
  Pressable as NativePressable,
  type GestureResponderEvent,
  type PressableProps,
} from 'react-native';

import { DOUBLE_TAP_MS } from '@/core/domain/doubleTap';

import { createPressGuard, type Place, type Standing } from './pressGuard';

export type { PressableProps };

const isMeant = createPressGuard();

/** What a press began to write. */
interface Begun {
  by: Standing;
  at: number;
  writes: readonly Mutation[];
}

const standingNow = (): Standing => ({ since: performance.now(), goneAt: -Infinity });

/**
 * The one thing to press: every button, row and chip is made of it. One press has one answer, so it
 * takes no press that falls where another control stood a moment ago, nor a second one while what
 * the first began to write is under way. A control that changes its `aria-label` is another one.
 */
export function Pressable({ onPress, ...props }: PressableProps) {
  const queryClient = use(QueryClientContext);
  const control = useRef<Standing>(null);
  const begun = useRef<Begun>(null);
  const label = props['aria-label'];

  useEffect(() => {
    const standing = standingNow();
    control.current = standing;
    return () => {
      standing.goneAt = performance.now();
    };
  }, [label]);

  const press = (event: GestureResponderEvent) => {
    const pressed = (control.current ??= standingNow());
    const place = placeOf(event);
    const now = performance.now();
    const own = begun.current?.by === pressed ? begun.current : null;
    const isSecondTap =
      place !== null &&
      (!isMeant(pressed, place, now) || (own !== null && now - own.at < DOUBLE_TAP_MS));
    if (isSecondTap || (own && isUnderWay(own.writes, queryClient))) {
      // A link would else still be followed by the browser.
      event.preventDefault?.();
      return;
    }
    const before = new Set(queryClient?.getMutationCache().getAll());
    onPress?.(event);
    const writes = queryClient
      ?.getMutationCache()
      .getAll()
      .filter((write) => !before.has(write));
    if (writes?.length) begun.current = { by: pressed, at: now, writes };
  };

  return <NativePressable {...props} onPress={onPress && press} />;
}

/** Until the result is on the screen: what the write has made out of date is read again by then. */
const isUnderWay = (writes: readonly Mutation[], queryClient: QueryClient | undefined): boolean =>
  writes.some(({ state: { status } }) =>
    status === 'success'
      ? queryClient?.isFetching({ predicate: ({ state }) => state.isInvalidated })
      : status !== 'error',
  );

interface PressPosition {
  /** Browsers count the clicks of a pointer; a keyboard's is none. */
  detail?: number;
  clientX?: number;
  clientY?: number;
  pageX?: number;
  pageY?: number;
}

/** Null for a keyboard or a screen reader, whose presses fall on what they have named. */
function placeOf(event: GestureResponderEvent | undefined): Place | null {
  const position: PressPosition = event?.nativeEvent ?? {};
  const { detail, pageX = 0, pageY = 0, clientX: x = pageX, clientY: y = pageY } = position;
  return detail === 0 || (x === 0 && y === 0) ? null : { x, y };
}
