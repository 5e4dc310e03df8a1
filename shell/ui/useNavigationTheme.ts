import { DefaultTheme, type ThemeProvider } from 'expo-router';
import { useMemo, type ComponentProps } from 'react';

import { useTheme } from '@/shell/theme';

type NavigationTheme = ComponentProps<typeof ThemeProvider>['value'];

/** For the router's own `ThemeProvider`: the lines and surfaces that it draws by itself. */
export function useNavigationTheme(): NavigationTheme {
  const { colors, scheme } = useTheme();
  return useMemo(
    () => ({
      ...DefaultTheme,
      dark: scheme === 'dark',
      colors: {
        primary: colors.accent,
        background: colors.background,
        card: colors.background,
        text: colors.text,
        border: colors.border,
        notification: colors.urgent,
      },
    }),
    [colors, scheme],
  );
}
