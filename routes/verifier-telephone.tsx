import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function PhoneVerifyScreenRoute() {
  return <ScreenInProgress title="phoneVerify.title" />;
}
