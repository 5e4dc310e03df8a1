import { useEffect } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useDossier } from '@/pro/kit';
import { accountText } from '@/pro/texts';
import { liquidReady } from '@/shell/liquid';
import { Button, Notice, Screen, T } from '@/shell/ui';

import { usePublicSupportEmail, writeTo } from '@/market/settings/supportMail';

/** For a professional's account whose file is missing. */
export function NoDossierScreen() {
  const { locale } = useI18n();
  const { refetch, isFetching } = useDossier();
  const supportEmail = usePublicSupportEmail();
  const text = accountText(locale);
  useEffect(liquidReady, []);

  const readAgain = () => void refetch();
  return (
    <Screen onRefresh={readAgain} refreshing={isFetching}>
      <View style={{ gap: spacing.md }}>
        <T variant="title" role="heading">
          {text.space}
        </T>
        <Notice tone="danger" text={text.notFound} />
        <Button icon="refresh" title={text.retry} loading={isFetching} onPress={readAgain} />
        {supportEmail && (
          <Button
            variant="secondary"
            icon="mail-outline"
            title={text.help}
            onPress={() => writeTo(supportEmail)}
          />
        )}
      </View>
    </Screen>
  );
}
