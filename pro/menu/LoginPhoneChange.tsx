import { useAuth } from '@/account/session';
import { useLoginPhoneChange } from '@/account/session/useLoginPhoneChange';
import { Disclosure, type Flash, Panel, PanelError, useDossier, usePro } from '@/pro/kit';
import { ltr } from '@/shell/theme';
import { Button, Input, PasswordInput, T, useErrorMessage } from '@/shell/ui';

/** For accounts that sign in with a phone number. */
export function LoginPhoneChange({ flash }: { flash: Flash }) {
  const text = usePro().tx.settings;
  const errorMessage = useErrorMessage();
  const { profile, refreshProfile } = useAuth();
  const current = useDossier().data?.private?.phone || profile?.phone;
  const form = useLoginPhoneChange(() => {
    flash.ok(text.loginPhoneChanged);
    return refreshProfile();
  });

  return (
    <Panel>
      <Disclosure title={text.loginPhoneTitle}>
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
        <PanelError
          text={
            form.isInvalid ? text.badPhone : form.failure ? errorMessage(form.failure) : undefined
          }
        />
        <Button
          title={text.loginPhoneSave}
          disabled={!form.isComplete}
          loading={form.isChanging}
          onPress={form.submit}
        />
      </Disclosure>
    </Panel>
  );
}
