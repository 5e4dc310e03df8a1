import { laterScreen } from '@/screens/laterScreen';

const AccountMenu = laterScreen('account', 'AccountMenu');

export default function AccountTabRoute() {
  return <AccountMenu topBar />;
}
