import { AccountMenuScreen } from '@/account/menu/AccountMenuScreen';

export default function AccountMenuScreenRoute() {
  return <AccountMenuScreen />;
}
