import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function InboxRoute() {
  return <ScreenInProgress title="inbox.title" />;
}
