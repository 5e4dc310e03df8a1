import { useEffect, useState } from 'react';

import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { liquidReady } from '@/shell/liquid';
import { Button, Hero, Screen } from '@/shell/ui';

export interface SessionRefusedScreenProps {
  kind: 'expired' | 'denied';
  onHome: () => void;
}

/** When the server opens no session for the web pages of the space. */
export function SessionRefusedScreen({ kind, onHome }: SessionRefusedScreenProps) {
  const { t } = useI18n();
  const { signOut } = useAuth();
  const [isSigningOut, setIsSigningOut] = useState(false);
  useEffect(liquidReady, []);

  // That leads to sign-in, which would send away whoever still counts as signed in.
  const signInAgain = () => {
    setIsSigningOut(true);
    void signOut();
  };

  return (
    <Screen>
      {kind === 'expired' ? (
        <>
          <Hero
            eyebrow={t('space.proTitle')}
            title={t('space.sessionExpiredTitle')}
            body={t('space.sessionExpiredBody')}
          />
          <Button
            icon="log-in-outline"
            title={t('space.sessionExpiredBtn')}
            loading={isSigningOut}
            onPress={signInAgain}
          />
        </>
      ) : (
        <>
          <Hero
            eyebrow={t('space.proTitle')}
            title={t('space.sessionRefusedTitle')}
            body={t('space.sessionRefusedBody')}
          />
          <Button icon="home-outline" title={t('space.sessionRefusedBack')} onPress={onHome} />
        </>
      )}
    </Screen>
  );
}
