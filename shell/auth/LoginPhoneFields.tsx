import type { useLoginPhoneChange } from '@/account/session/useLoginPhoneChange';
import type { loginPhoneTexts } from '@/core/i18n/loginPhoneTexts';
import type { TextTable } from '@/core/i18n/textTables';
import { ltr } from '@/shell/theme';
import { Input, PasswordInput, T } from '@/shell/ui';

export interface LoginPhoneFieldsProps {
  form: ReturnType<typeof useLoginPhoneChange>;
  text: TextTable<typeof loginPhoneTexts>;
  /** The number that signs in now. */
  current: string | null | undefined;
}

/** The new number, and the password that allows the change. */
export const LoginPhoneFields = ({ form, text, current }: LoginPhoneFieldsProps) => (
  <>
    <T variant="small" color="textMuted">
      {text.loginPhoneIntro}
      {current ? ` ${text.loginPhoneCurrent} : ${ltr(current)}` : ''}
    </T>
    <Input
      label={text.newPhone}
      value={form.phone}
      onChangeText={form.setPhone}
      placeholder="06 12 34 56 78"
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
    />
    <PasswordInput
      label={text.currentPassword}
      value={form.password}
      onChangeText={form.setPassword}
    />
  </>
);
