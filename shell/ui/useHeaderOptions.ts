import type { NativeStackNavigationOptions } from 'expo-router';
import { useMemo } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import { useTheme } from '@/shell/theme';

import { headerLook } from './headerLook';
import { headerBackButton, headerSides, useHeaderMirrored } from './headerSides';

/** The look of every stack screen's header. */
export function useHeaderOptions(): NativeStackNavigationOptions {
  const { colors } = useTheme();
  const { locale } = useI18n();
  const mirrored = useHeaderMirrored();
  return useMemo(
    () => ({
      ...headerLook(colors, locale === 'ar'),
      headerBackButtonDisplayMode: 'minimal',
      contentStyle: { backgroundColor: colors.background },
      ...headerSides(mirrored, headerBackButton),
    }),
    [colors, locale, mirrored],
  );
}
