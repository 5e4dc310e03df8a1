import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function PrivacyRoute() {
  return <ScreenInProgress title="privacy.title" />;
}
