import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function SignUpRoute() {
  return <ScreenInProgress name="SignUp" />;
}
