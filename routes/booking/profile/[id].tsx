import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ChatProfileRoute() {
  return <ScreenInProgress title="profile.title" />;
}
