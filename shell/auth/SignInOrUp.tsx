import { router } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Gap, Segmented } from '@/shell/ui';

type Choice = 'in' | 'up';

const routes = { in: '/(auth)/sign-in', up: '/(auth)/sign-up' } as const;

/** The way from each of the two screens to the other. */
export function SignInOrUp({ shown }: { shown: Choice }) {
  const { t } = useI18n();
  return (
    <>
      <Segmented<Choice>
        label={t(shown === 'in' ? 'auth.signIn' : 'auth.signUp')}
        items={[
          { value: 'in', label: t('auth.signIn') },
          { value: 'up', label: t('auth.signUp') },
        ]}
        value={shown}
        onChange={(chosen) => {
          if (chosen !== shown) router.replace(routes[chosen]);
        }}
      />
      <Gap size="lg" />
    </>
  );
}
