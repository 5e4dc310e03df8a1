import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ResetPasswordRoute() {
  return <ScreenInProgress name="ResetPassword" />;
}
