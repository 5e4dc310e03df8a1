import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ForgotPasswordRoute() {
  return <ScreenInProgress name="ForgotPassword" />;
}
