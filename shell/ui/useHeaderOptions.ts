import type { NativeStackNavigationOptions } from 'expo-router';
import { useMemo } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, useTheme } from '@/shell/theme';

import { headerBackButton, headerSides, useHeaderMirrored } from './headerSides';

/** The look of every stack screen's header. */
export function useHeaderOptions(): NativeStackNavigationOptions {
  const { colors } = useTheme();
  const { locale } = useI18n();
  const mirrored = useHeaderMirrored();
  return useMemo(
    () => ({
      headerStyle: { backgroundColor: colors.background },
      headerShadowVisible: true,
      headerTintColor: colors.text,
      headerTitleAlign: 'left',
      headerTitleStyle: {
        fontFamily: fontStyle('heading', locale === 'ar').fontFamily,
        fontSize: 17,
        color: colors.text,
      },
      headerBackButtonDisplayMode: 'minimal',
      contentStyle: { backgroundColor: colors.background },
      ...headerSides(mirrored, headerBackButton),
    }),
    [colors, locale, mirrored],
  );
}
