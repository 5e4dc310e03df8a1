import { router } from 'expo-router';
import { useState } from 'react';

import { useAuth } from '@/account/session';
import { customerSignUpSchema, fieldErrors } from '@/core/domain/validation';
import { useI18n } from '@/core/i18n/I18nProvider';
import { isolate } from '@/shell/theme';
import { Button, Gap, Hero, Input, Notice, PasswordInput, Screen, T } from '@/shell/ui';

import { Failure } from './Failure';
import { SignInOrUp } from './SignInOrUp';
import { SignUpMethod, type Method } from './SignUpMethod';
import { useFieldErrors } from './useFieldErrors';
import { useSending } from './useSending';

const emptyForm = { first_name: '', last_name: '', phone: '', email: '', password: '' };
type Field = keyof typeof emptyForm;

/** Once signed in, the root navigation takes the user on; this screen never does. */
export function SignUp() {
  const { t } = useI18n();
  const { signUp } = useAuth();
  const { loading, failure, setFailure, send } = useSending();
  const { errorOf, setFieldErrors } = useFieldErrors<Field>();
  const [form, setForm] = useState(emptyForm);
  const [method, setMethod] = useState<Method>('phone');
  const [awaitsConfirmation, setAwaitsConfirmation] = useState(false);

  const field = (name: Field) => ({
    value: form[name],
    onChangeText: (text: string) => setForm((typed) => ({ ...typed, [name]: text })),
    error: errorOf(name),
  });

  const submit = () => {
    if (loading) return;
    setFailure(undefined);
    const checked = customerSignUpSchema.safeParse({ ...form, method });
    setFieldErrors(fieldErrors(checked));
    if (!checked.success) return;
    void send(async () => {
      // Only the chosen way to sign in goes along, whatever else was typed.
      setAwaitsConfirmation(await signUp({ email: '', phone: '', ...checked.data }));
    });
  };

  if (awaitsConfirmation) return <ConfirmYourEmail />;
  return (
    <Screen>
      <Hero
        eyebrow={t('v4.signUpEyebrow')}
        title={t('v4.signUpHero')}
        body={t('auth.signUpSubtitle')}
      />
      <SignInOrUp shown="up" />
      <Input label={t('auth.firstName')} autoComplete="given-name" {...field('first_name')} />
      <Input label={t('auth.lastName')} autoComplete="family-name" {...field('last_name')} />
      <SignUpMethod
        method={method}
        onChange={(chosen) => {
          setMethod(chosen);
          setFieldErrors({});
        }}
      />
      {method === 'phone' ? (
        <Input
          key="phone"
          label={t('auth.phone')}
          hint={t('auth.phoneLoginHint')}
          // The field reads left to right, its Arabic example does not.
          placeholder={isolate(t('auth.phoneHint'))}
          keyboardType="phone-pad"
          autoComplete="tel"
          {...field('phone')}
        />
      ) : (
        <Input
          key="email"
          label={t('auth.email')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          {...field('email')}
        />
      )}
      <PasswordInput
        isNew
        label={t('auth.password')}
        hint={t('validation.password')}
        {...field('password')}
      />
      <Failure text={failure} />
      <Button title={t('auth.signUp')} loading={loading} onPress={submit} />
      <Gap />
      <T variant="small" color="textMuted" center>
        {t('auth.acceptTerms')}
      </T>
      <Gap />
      <T variant="small" color="textMuted" center>
        {t('auth.proHint')}
      </T>
    </Screen>
  );
}

function ConfirmYourEmail() {
  const { t } = useI18n();
  return (
    <Screen>
      <Notice tone="success" icon="mail-outline" text={t('auth.confirmEmail')} announce />
      <Gap />
      <Button title={t('auth.signIn')} onPress={() => router.replace('/(auth)/sign-in')} />
    </Screen>
  );
}
