import { laterScreen } from '@/screens/laterScreen';

const AccountMenuScreen = laterScreen('AccountMenuScreen');

export default function AccountMenuScreenRoute() {
  return <AccountMenuScreen />;
}
