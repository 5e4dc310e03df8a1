import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { useAuth } from '@/account/session';
import { minTouchTarget } from '@/core/domain/theme';
import { fieldErrors, loginEmailFor, signInSchema } from '@/core/domain/validation';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Gap, Hero, Input, Notice, PasswordInput, Pressable, Screen, T } from '@/shell/ui';

import { Failure } from './Failure';
import { SignInOrUp } from './SignInOrUp';
import { useFieldErrors } from './useFieldErrors';
import { useSending } from './useSending';

export interface SignInProps {
  /** The user comes from a booking in progress, which is kept. */
  keepsSelection?: boolean;
}

/** Once signed in, the root navigation takes the user on; this screen never does. */
export function SignIn({ keepsSelection = false }: SignInProps) {
  const { t } = useI18n();
  const { signIn, isDemo } = useAuth();
  const { loading, failure, setFailure, send } = useSending();
  const { errorOf, setFieldErrors } = useFieldErrors<'email' | 'password'>();
  const [identifier, setIdentifier] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);

  const submit = () => {
    if (loading) return;
    setFailure(undefined);
    // The demo takes any identifier.
    const email = isDemo ? identifier.trim() : (loginEmailFor(identifier) ?? '');
    if (!isDemo) {
      const errors = fieldErrors(signInSchema.safeParse({ email, password }));
      if (errors.email) errors.email = 'validation.identifier';
      setFieldErrors(errors);
      if (Object.keys(errors).length > 0) return;
    }
    void send(() => signIn(email, password));
  };

  return (
    <Screen>
      <Hero
        eyebrow={keepsSelection ? t('v4.authEyebrow') : undefined}
        title={t('v4.authHero')}
        body={t('auth.signInSubtitle')}
      />
      <SignInOrUp shown="in" />
      {isDemo && (
        <>
          <Notice tone="warning" icon="flask-outline" text={t('demo.signInHint')} />
          <Gap />
        </>
      )}
      <Input
        label={t('auth.identifier')}
        hint={t('auth.identifierHint')}
        error={errorOf('email')}
        value={identifier}
        onChangeText={setIdentifier}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        // A number keeps its "+" in front in an Arabic form too.
        style={styles.identifier}
      />
      <PasswordInput
        ref={passwordField}
        label={t('auth.password')}
        error={errorOf('password')}
        value={password}
        onChangeText={setPassword}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Failure text={failure} />
      <Button title={t('auth.signIn')} loading={loading} onPress={submit} />
      <Gap />
      <Pressable
        role="link"
        aria-label={t('auth.forgot')}
        hitSlop={8}
        onPress={() => router.push('/(auth)/forgot-password')}
        style={styles.forgot}
      >
        <T variant="bodyStrong" color="accent" center style={styles.underlined}>
          {t('auth.forgot')}
        </T>
      </Pressable>
    </Screen>
  );
}

const styles = StyleSheet.create({
  identifier: { writingDirection: 'ltr' },
  forgot: {
    alignSelf: 'center',
    minHeight: minTouchTarget,
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  underlined: { textDecorationLine: 'underline' },
});
