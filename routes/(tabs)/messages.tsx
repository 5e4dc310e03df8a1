import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function InboxRoute() {
  return <ScreenInProgress name="Inbox" />;
}
