import { laterScreen } from '@/screens/laterScreen';

const AccountScreen = laterScreen('account', 'AccountScreen');

export default function AccountScreenRoute() {
  return <AccountScreen />;
}
