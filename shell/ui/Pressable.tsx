import { QueryClientContext, type Mutation, type QueryClient } from '@tanstack/react-query';
import { use, useEffect, useRef } from 'react';
import {
  Pressable as NativePressable,
  type GestureResponderEvent,
  type PressableProps as NativePressableProps,
} from 'react-native';

import { createPressGuard, type Place, type Standing } from './pressGuard';

const isMeant = createPressGuard();

export interface PressableProps extends NativePressableProps {
  /** For steppers and the like, where each of several quick presses counts. */
  repeats?: boolean;
}

/** What a press began to write. */
interface Begun {
  by: Standing;
  writes: readonly Mutation[];
}

const standingNow = (): Standing => ({ since: performance.now(), goneAt: -Infinity });

/**
 * The one thing to press: every button, row and chip is made of it. One press has one answer, so it
 * ignores the second tap of a double tap, wherever that falls, and a second press while what the
 * first began to write is under way. A control that changes its name is another one.
 */
export function Pressable({ onPress, repeats = false, ...props }: PressableProps) {
  const queryClient = use(QueryClientContext);
  const control = useRef<Standing>(null);
  const begun = useRef<Begun>(null);
  const name = repeats ? null : props['aria-label'];

  useEffect(() => {
    const standing = standingNow();
    control.current = standing;
    return () => {
      standing.goneAt = performance.now();
    };
  }, [name]);

  const press = (event: GestureResponderEvent) => {
    const pressed = (control.current ??= standingNow());
    const place = placeOf(event);
    const isSecondTap = place && !isMeant(pressed, place, performance.now(), repeats);
    const writing = begun.current?.by === pressed ? begun.current.writes : [];
    if (isSecondTap || isUnderWay(writing, queryClient)) {
      // A link would else still be followed by the browser.
      event.preventDefault?.();
      return;
    }
    const before = new Set(queryClient?.getMutationCache().getAll());
    onPress?.(event);
    const all = queryClient?.getMutationCache().getAll() ?? [];
    begun.current = { by: pressed, writes: all.filter((write) => !before.has(write)) };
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
