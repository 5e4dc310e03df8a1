import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function AccountRoute() {
  return <ScreenInProgress title="profile.personal" />;
}
