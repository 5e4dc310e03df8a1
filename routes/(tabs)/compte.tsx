import { AccountMenu } from '@/account/menu/AccountMenu';

export default function AccountTabRoute() {
  return <AccountMenu topBar />;
}
