import type { HostInstance, ScrollView, View } from 'react-native';

import { spacing } from '@/core/domain/theme';

/** The package's own types leave it out; phones and browsers both have it. */
type WithContent = ScrollView & { getInnerViewRef?: () => HostInstance | null };

/** Brings a part of a page to its top. */
export function scrollToPart(page: WithContent | null, part: View | null): void {
  const content = page?.getInnerViewRef?.();
  if (!content) return;
  part?.measureLayout(content, (_x, y) =>
    page?.scrollTo({ y: Math.max(0, y - spacing.xl), animated: true }),
  );
}
