import { useEffect, useRef, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

import { spacing } from '@/core/domain/theme';

/** Brings a part of the content to the top, the first time that it is `ready`. */
export function useScrollOnce(
  scroll: RefObject<ScrollView | null>,
  content: RefObject<View | null>,
  target: RefObject<View | null>,
  ready: boolean,
): void {
  const isDone = useRef(false);
  useEffect(() => {
    if (!ready || isDone.current || !content.current) return;
    isDone.current = true;
    target.current?.measureLayout(content.current, (_x, y) =>
      scroll.current?.scrollTo({ y: Math.max(0, y + spacing.lg - spacing.md), animated: false }),
    );
  }, [scroll, content, target, ready]);
}
