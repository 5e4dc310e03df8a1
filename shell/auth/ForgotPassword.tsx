import { useState } from 'react';

import { useAuth } from '@/account/session';
import { fieldErrors, phone, resetSchema } from '@/core/domain/validation';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isTextKey } from '@/core/i18n/translate';
import { Button, Gap, Input, Notice, Screen, T } from '@/shell/ui';

import { useSending } from './useSending';

export function ForgotPassword() {
  const { t } = useI18n();
  const { resetPassword, isDemo } = useAuth();
  const { loading, failure, setFailure, send } = useSending();
  const [email, setEmail] = useState('');
  const [sent, setSent] = useState(false);

  const submit = () => {
    if (loading || isDemo) return;
    // Their technical address receives no mail.
    if (!email.includes('@') && phone.safeParse(email).success) {
      setFailure(t('errors.PHONE_RESET_UNAVAILABLE'));
      return;
    }
    const checked = resetSchema.safeParse({ email });
    if (!checked.success) {
      const key = fieldErrors(checked).email ?? '';
      setFailure(t(isTextKey(key) ? key : 'validation.invalid'));
      return;
    }
    void send(async () => {
      await resetPassword(checked.data.email);
      setSent(true);
    });
  };

  return (
    <Screen>
      <T variant="display" role="heading">
        {t('auth.resetTitle')}
      </T>
      <Gap size="sm" />
      <T color="textMuted">{t('auth.resetBody')}</T>
      <Gap size="xl" />
      {isDemo && (
        <>
          <Notice tone="warning" icon="flask-outline" text={t('errors.NOT_CONFIGURED')} />
          <Gap />
        </>
      )}
      {sent ? (
        <Notice tone="success" icon="mail-outline" text={t('auth.resetSent')} announce />
      ) : (
        <>
          <Input
            label={t('auth.email')}
            error={failure}
            value={email}
            onChangeText={setEmail}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            onSubmitEditing={submit}
          />
          <Button
            title={t('auth.resetSend')}
            loading={loading}
            disabled={isDemo}
            onPress={submit}
          />
        </>
      )}
    </Screen>
  );
}
