import { Platform } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useLayout } from '@/shell/theme';

import { useSideEdge } from './useSideEdge';

/**
 * For the rows of a list that takes the window's whole width, so that a wheel turns it from anywhere.
 * Room within its content, not around it: iOS moves a narrower content to the left end in Arabic, and
 * beside it the wheel would turn a chat back and forth.
 */
export function useListColumn(): object {
  const { width, reading } = useLayout();
  const edge = useSideEdge();
  return {
    paddingHorizontal:
      Platform.OS === 'web'
        ? // The list's bar leaves less than the window's width.
          `max(${spacing.lg}px, 50% - ${reading / 2}px)`
        : Math.max(spacing.lg, (width - reading) / 2 - edge),
  };
}
