import type { ScrollView, View } from 'react-native';

import { spacing } from '@/core/domain/theme';

import { contentOf } from './contentOf';

/** Brings a part of a page to its top. */
export function scrollToPart(page: ScrollView | null, part: View | null): void {
  const content = contentOf(page);
  if (!content) return;
  part?.measureLayout(content, (_x, y) =>
    page?.scrollTo({ y: Math.max(0, y - spacing.xl), animated: true }),
  );
}
