import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';

/**
 * Around everything that is drawn, dialogs too: react-native-web reads from a `dir` above a
 * component, and not from the page, which side its "start" is.
 */
export function DirectionFrame({ children }: { children: ReactNode }) {
  const { rtl } = useI18n();
  return (
    <View style={{ flex: 1 }} {...{ dir: rtl ? 'rtl' : 'ltr' }}>
      {children}
    </View>
  );
}
