import { Stack } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty, goBack, Screen } from '@/shell/ui';

type Problem = { kind: 'mic' | 'signin' } | { kind: 'failed'; onRetry: () => void };

/** Why there is no call, and the way back. */
export function CallProblem(problem: Problem) {
  const { t, rtl } = useI18n();
  const back = (
    <Button
      title={t('common.back')}
      icon={rtl ? 'arrow-forward' : 'arrow-back'}
      onPress={() => goBack('/call')}
    />
  );
  return (
    <Screen>
      <Stack.Screen options={{ title: t('call.title'), headerShown: true, gestureEnabled: true }} />
      {problem.kind === 'failed' ? (
        <Empty
          icon="cloud-offline-outline"
          title={t('state.errorTitle')}
          body={t('state.offline')}
          action={
            <>
              {back}
              <Button variant="secondary" title={t('common.retry')} onPress={problem.onRetry} />
            </>
          }
        />
      ) : (
        <Empty
          icon={problem.kind === 'mic' ? 'mic-off-outline' : 'person-circle-outline'}
          title={t(problem.kind === 'mic' ? 'call.micDenied' : 'call.signIn')}
          action={back}
        />
      )}
    </Screen>
  );
}
