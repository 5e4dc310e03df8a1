import { useState } from 'react';

import { brand } from '@/core/domain/brand';
import type { Locale } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isRTL, localeNames } from '@/core/i18n/locales';
import { layoutDirection } from '@/platform/layoutDirection';
import { useTheme } from '@/shell/theme';
import { MenuRow, Notice, Segmented, useErrorMessage } from '@/shell/ui';
import type { Space } from '@/shell/ui/backFallback';

import { rememberClientLangReturn, rememberProLangReturn } from './langReturn';

const languages = brand.supportedLocales.map((value) => ({ value, label: localeNames[value] }));

const appearances = [
  { value: 'system', key: 'settings.appearanceSystem', icon: 'phone-portrait-outline' },
  { value: 'light', key: 'settings.appearanceLight', icon: 'sunny-outline' },
  { value: 'dark', key: 'settings.appearanceDark', icon: 'moon-outline' },
] as const;

const rememberReturn = { client: rememberClientLangReturn, pro: rememberProLangReturn };

/** The language and the appearance, for the account menu of either space. */
export function PreferenceRows({ space }: { space: Space }) {
  const { t, locale, setLocale } = useI18n();
  const { pref, setPref } = useTheme();
  const errorMessage = useErrorMessage();
  const [failure, setFailure] = useState<unknown>();
  const [openPicker, setOpenPicker] = useState<'language' | 'appearance' | null>(null);
  const toggle = (picker: 'language' | 'appearance') =>
    setOpenPicker(openPicker === picker ? null : picker);

  const chooseLanguage = async (next: Locale) => {
    // Turning the layout restarts the app on a phone: this brings the user back here.
    if (isRTL(next) !== layoutDirection.isRightToLeft()) await rememberReturn[space]();
    setFailure(undefined);
    await setLocale(next).catch(setFailure);
  };

  const looks = appearances.map(({ key, ...item }) => ({ ...item, label: t(key) }));
  const look = (looks.find(({ value }) => value === pref) ?? looks[0])?.label ?? '';
  return (
    <>
      <MenuRow
        icon="language-outline"
        title={t('v4.language', { value: localeNames[locale] })}
        expanded={openPicker === 'language'}
        onPress={() => toggle('language')}
      />
      {openPicker === 'language' && (
        <Segmented
          label={t('menu.language')}
          items={languages}
          value={locale}
          onChange={(next) => void chooseLanguage(next)}
        />
      )}
      {openPicker === 'language' && failure !== undefined && (
        <Notice tone="danger" icon="cloud-offline-outline" text={errorMessage(failure)} />
      )}
      <MenuRow
        icon="moon-outline"
        title={t('v4.appearance', { value: look })}
        expanded={openPicker === 'appearance'}
        onPress={() => toggle('appearance')}
      />
      {openPicker === 'appearance' && (
        <Segmented label={t('menu.theme')} items={looks} value={pref} onChange={setPref} />
      )}
    </>
  );
}
