import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProChatRoute() {
  return <ScreenInProgress name="ProChat" />;
}
