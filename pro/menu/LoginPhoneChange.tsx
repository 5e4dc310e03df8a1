import { useAuth } from '@/account/session';
import { useLoginPhoneChange } from '@/account/session/useLoginPhoneChange';
import { Disclosure, type Flash, Panel, PanelError, useDossier, usePro } from '@/pro/kit';
import { LoginPhoneFields } from '@/shell/auth/LoginPhoneFields';
import { Button, useErrorMessage } from '@/shell/ui';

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
        <LoginPhoneFields form={form} text={text} current={current} />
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
