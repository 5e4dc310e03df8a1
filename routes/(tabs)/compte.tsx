import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function AccountTabRoute() {
  return <ScreenInProgress name="AccountTab" />;
}
