import { router } from 'expo-router';

import { useAuth } from '@/account/session';
import { receivesInSalon } from '@/core/domain/professionalKind';
import { isPhoneLoginEmail } from '@/core/domain/phoneLogin';
import { plainStorage } from '@/platform/plainStorage';
import { FlashScreen, PageHeader, useDossier, useFlash, usePro } from '@/pro/kit';
import { AccountGroup, AccountIdentity, confirm, Gap, MenuRow, SwitchCard } from '@/shell/ui';
import { SPACE_KEY } from '@/shell/ui/goBack';

import { DeleteAccount } from './DeleteAccount';
import { LoginPhoneChange } from './LoginPhoneChange';
import { MenuGroups } from './MenuGroups';
import { menuText } from './menuText';
import { MyQrBlock } from './MyQrBlock';
import { PasswordChange } from './PasswordChange';

export interface SettingsScreenProps {
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
  onSwitchToClient?: () => void;
}

/** The professional's account: whose it is, the way to every page of the space, and its settings. */
export function SettingsScreen({ go, onSwitchToClient }: SettingsScreenProps) {
  const { tx } = usePro();
  const flash = useFlash();
  const { profile } = useAuth();
  const kind = useDossier().data?.professional.kind;
  const isSalon = receivesInSalon(kind);
  const signsInByPhone = !profile?.email || isPhoneLoginEmail(profile.email);
  return (
    <FlashScreen flash={flash}>
      {go ? (
        <Identity isSalon={isSalon} go={go} onSwitchToClient={onSwitchToClient} />
      ) : (
        <PageHeader title={tx.settings.title} />
      )}
      <Gap />
      {go && (
        <>
          <MyQrBlock salon={isSalon} />
          <MenuGroups kind={kind} go={go} />
        </>
      )}
      <PasswordChange flash={flash} />
      {signsInByPhone && <LoginPhoneChange flash={flash} />}
      <DeleteAccount />
      <SignOut />
    </FlashScreen>
  );
}

interface IdentityProps {
  isSalon: boolean;
  go: (href: string) => void;
  onSwitchToClient?: () => void;
}

function Identity({ isSalon, go, onSwitchToClient = leaveForClient }: IdentityProps) {
  const { tx, locale } = usePro();
  const { profile } = useAuth();
  const professional = useDossier().data?.professional;
  const fullName = `${profile?.first_name ?? ''} ${profile?.last_name ?? ''}`.trim();
  const text = menuText(locale);
  return (
    <AccountIdentity
      title={tx.settings.title}
      name={professional?.display_name || fullName || tx.settings.title}
      subtitle={isSalon ? text.editSalon : text.editProfile}
      photo={professional?.avatar_path}
      onPressName={() => go('/pro/profil')}
      switchCard={
        <SwitchCard
          icon="swap-horizontal-outline"
          title={tx.settings.toClient}
          onPress={onSwitchToClient}
        />
      }
    />
  );
}

function leaveForClient() {
  plainStorage.setItem(SPACE_KEY, 'client').catch(() => {});
  router.replace('/(tabs)/compte');
}

function SignOut() {
  const { locale } = usePro();
  const { signOut } = useAuth();
  const text = menuText(locale);
  const askToSignOut = async () => {
    const buttons = { ok: text.signOut, cancel: text.cancel };
    if (!(await confirm(text.signOut, undefined, buttons))) return;
    await signOut();
    // The space would ask whoever comes next to sign in for it.
    router.replace('/');
  };
  return (
    <AccountGroup>
      <MenuRow icon="log-out-outline" title={text.signOut} onPress={() => void askToSignOut()} />
    </AccountGroup>
  );
}
