import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { proQueries } from '@/pro/kit';
import { Button, Empty, Screen } from '@/shell/ui';

/** An answer that fails at once would look as if nothing had been tried. */
const SHORTEST_TRY_MS = 700;

export function DossierFailed() {
  const { t } = useI18n();
  const { refetch, isFetching } = useQuery({ ...proQueries.dossier(), retryOnMount: false });
  const [isTrying, setIsTrying] = useState(false);

  const tryAgain = async () => {
    setIsTrying(true);
    await Promise.all([refetch(), new Promise((resolve) => setTimeout(resolve, SHORTEST_TRY_MS))]);
    setIsTrying(false);
  };
  return (
    <Screen>
      <View style={{ gap: spacing.lg }}>
        <Empty icon="cloud-offline-outline" title={t('space.offline')} />
        <Button
          icon="refresh"
          title={t('space.retry')}
          loading={isTrying || isFetching}
          onPress={() => void tryAgain()}
        />
      </View>
    </Screen>
  );
}
