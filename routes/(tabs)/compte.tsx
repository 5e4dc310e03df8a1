import { laterScreen } from '@/screens/laterScreen';

const AccountMenu = laterScreen('AccountMenu');

export default function AccountTabRoute() {
  return <AccountMenu topBar />;
}
