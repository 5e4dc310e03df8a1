import { laterScreen } from '@/screens/laterScreen';

const AccountMenuScreen = laterScreen('account', 'AccountMenuScreen');

export default function AccountMenuScreenRoute() {
  return <AccountMenuScreen />;
}
