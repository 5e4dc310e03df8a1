import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function SettingsRoute() {
  return <ScreenInProgress title="profile.settings" />;
}
