import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

import { spacing } from '@/core/domain/theme';

/** The types of React Native lack it. */
interface ContentHolder {
  getInnerViewRef?: () => View | null;
}

/** Brings the top of a part of a list into view. Nothing while either of them is not drawn. */
export function scrollToView(
  list: RefObject<ScrollView | null> | undefined,
  part: RefObject<View | null>,
): void {
  const content = (list?.current as ContentHolder | null | undefined)?.getInnerViewRef?.();
  if (!content) return;
  part.current?.measureLayout(
    content,
    (_left, top) => list?.current?.scrollTo({ y: Math.max(0, top - spacing.xl), animated: true }),
    () => {},
  );
}
