import type { Palette } from '@/core/domain/theme';
import { fontStyle } from '@/shell/theme';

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
