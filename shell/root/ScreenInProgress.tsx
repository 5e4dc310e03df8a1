import { Stack } from 'expo-router';
import type { ReactNode } from 'react';

import type { Locale } from '@/core/domain/types';
import type { TextKey } from '@/core/i18n/dictionaries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Empty } from '@/shell/ui/Empty';
import { Screen } from '@/shell/ui/Screen';

/** A text of the dictionary, or of another table. */
export type ScreenTitle = TextKey | ((locale: Locale) => string);

export interface ScreenInProgressProps {
  title: ScreenTitle;
  children?: ReactNode;
}

/** Stands in for a screen that is still being built, so that every path leads somewhere. */
export function ScreenInProgress({ title, children }: ScreenInProgressProps) {
  const { t, locale } = useI18n();
  const name = typeof title === 'string' ? t(title) : title(locale);
  return (
    <>
      <Stack.Screen options={{ title: name }} />
      <Screen>
        <Empty icon="construct-outline" title={name} />
        {children}
      </Screen>
    </>
  );
}
