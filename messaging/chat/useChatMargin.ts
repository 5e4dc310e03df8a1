import { spacing } from '@/core/domain/theme';
import { useLayout } from '@/shell/theme';

/** Keeps messages off the edge of a narrow screen; on a wide one their column is narrower anyway. */
export function useChatMargin(): number {
  const { width, reading } = useLayout();
  return width >= reading + 2 * spacing.lg ? 0 : spacing.lg;
}
