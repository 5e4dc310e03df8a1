import { useRouter } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';

import { Button } from './Button';
import { Empty } from './Empty';
import type { IconName } from './Glyph';
import { Screen } from './Screen';

export interface SignInFirstProps {
  icon: IconName;
  title: string;
  body?: string;
}

/** In place of a screen that shows a guest nothing. */
export function SignInFirst({ icon, title, body }: SignInFirstProps) {
  const { t } = useI18n();
  const router = useRouter();
  return (
    <Screen>
      <Empty
        icon={icon}
        title={title}
        body={body}
        action={<Button title={t('auth.signIn')} onPress={() => router.push('/(auth)/sign-in')} />}
      />
    </Screen>
  );
}
