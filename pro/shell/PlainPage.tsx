import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { ProScreenProps } from '@/pro/kit';
import { accountText } from '@/pro/texts';
import { Button, Empty, Screen } from '@/shell/ui';

/** Stands in for a screen that is still being built, and leads back to the client's space. */
export function PlainPage({ path, switchToClient }: ProScreenProps) {
  const { locale } = useI18n();
  return (
    <Screen>
      <View style={{ gap: spacing.lg }}>
        <Empty icon="construct-outline" title={path} />
        <Button
          variant="secondary"
          icon="swap-horizontal-outline"
          title={accountText(locale).toClient}
          onPress={switchToClient}
        />
      </View>
    </Screen>
  );
}
