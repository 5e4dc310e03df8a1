import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function AccountMenuScreenRoute() {
  return <ScreenInProgress name="AccountMenuScreen" />;
}
