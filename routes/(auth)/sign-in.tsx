import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function SignInRoute() {
  return <ScreenInProgress name="SignIn" />;
}
