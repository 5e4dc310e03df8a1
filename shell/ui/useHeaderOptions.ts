import type { NativeStackNavigationOptions } from 'expo-router';
import { use, useMemo } from 'react';

import { AuthContext } from '@/account/session/AuthContext';
import { brand } from '@/core/domain/brand';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useLayout, useTheme } from '@/shell/theme';

import { headerColumn, headerLook } from './headerLook';
import { headerBackButton, headerSides, useHeaderMirrored } from './headerSides';

/** The look of every stack screen's header. */
export function useHeaderOptions(): NativeStackNavigationOptions {
  const { colors } = useTheme();
  const { locale } = useI18n();
  const layout = useLayout();
  const mirrored = useHeaderMirrored();
  const isDemo = use(AuthContext)?.isDemo === true;
  return useMemo(
    () => ({
      ...headerLook(colors, locale === 'ar'),
      ...headerColumn(layout),
      // Until the screen has loaded and gives its own: the name of its route says nothing to people.
      title: brand.name,
      headerBackButtonDisplayMode: 'minimal',
      contentStyle: { backgroundColor: colors.background },
      ...headerSides(mirrored, headerBackButton),
      // The demo's line already keeps clear of the phone's bar, which Android's headers can't know.
      unstable_nativeProps: { headerConfig: { disableTopInsetApplication: isDemo } },
    }),
    [colors, locale, layout, mirrored, isDemo],
  );
}
