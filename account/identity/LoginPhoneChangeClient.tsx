import { StyleSheet, View } from 'react-native';

import { useLoginPhoneChange } from '@/account/session/useLoginPhoneChange';
import { useI18n } from '@/core/i18n/I18nProvider';
import { LoginPhoneFields } from '@/shell/auth/LoginPhoneFields';
import { Button, Notice, T, useErrorMessage } from '@/shell/ui';

import { loginPhoneText } from './loginPhoneText';

export interface LoginPhoneChangeClientProps {
  /** The number that signs in now. */
  current: string | null;
  onChanged: (phone: string) => Promise<void>;
}

/** For accounts that sign in with a phone number. */
export function LoginPhoneChangeClient({ current, onChanged }: LoginPhoneChangeClientProps) {
  const text = loginPhoneText[useI18n().locale];
  const errorMessage = useErrorMessage();
  const form = useLoginPhoneChange(onChanged);
  return (
    <View style={styles.form}>
      <T variant="bodyStrong">{text.loginPhoneTitle}</T>
      <LoginPhoneFields form={form} text={text} current={form.changedTo ?? current} />
      {form.isInvalid && <Notice tone="danger" text={text.badPhone} />}
      {form.failure && <Notice tone="danger" text={errorMessage(form.failure)} />}
      {form.changedTo && <Notice tone="success" text={text.loginPhoneChanged} />}
      <Button
        variant="secondary"
        title={text.loginPhoneSave}
        disabled={!form.isComplete}
        loading={form.isChanging}
        onPress={form.submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 10 } });
