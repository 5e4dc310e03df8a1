import { minTouchTarget, spacing, type Palette } from '@/core/domain/theme';
import { fontStyle, type LayoutMetrics } from '@/shell/theme';

/** What the headers of stacks and tabs have in common. */
export const headerLook = (colors: Palette, isArabic: boolean) =>
  ({
    headerStyle: { backgroundColor: colors.background },
    headerShadowVisible: true,
    headerTintColor: colors.text,
    headerTitleAlign: 'left',
    headerTitleStyle: {
      fontFamily: fontStyle('heading', isArabic).fontFamily,
      fontSize: 17,
      color: colors.text,
    },
  }) as const;

/**
 * Keeps the way back, the title and the buttons to the column of their screen. Only headers that we
 * draw heed it: on a tablet the system places those of a stack.
 */
export function headerColumn({ width, reading }: LayoutMetrics, column = reading, sideEdge = 0) {
  const beside = Math.max(sideEdge, (width - column) / 2 - spacing.lg, 0);
  if (beside === 0) return {};
  return {
    headerLeftContainerStyle: { marginStart: beside },
    headerTitleContainerStyle: { maxWidth: column - 2 * minTouchTarget },
    headerRightContainerStyle: { marginEnd: beside },
  };
}
