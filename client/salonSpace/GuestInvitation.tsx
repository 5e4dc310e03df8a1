import { router, type Href } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Gap, Notice } from '@/shell/ui';

import { keepInvitation } from './invitation';
import { salonSpaceText } from './salonSpaceText';

/** Leads to an account; the code waits until there is one. */
export function GuestInvitation({ code }: { code: string }) {
  const { locale } = useI18n();
  const text = salonSpaceText(locale);
  const leaveFor = async (href: Href) => {
    await keepInvitation(code);
    router.push(href);
  };
  return (
    <>
      <Notice tone="neutral" text={text.guest} />
      <Gap size="lg" />
      <Button title={text.signUp} onPress={() => void leaveFor('/(auth)/sign-up')} />
      <Gap />
      <Button
        variant="secondary"
        title={text.signIn}
        onPress={() => void leaveFor('/(auth)/sign-in')}
      />
    </>
  );
}
