import { ResetPassword } from '@/shell/auth/ResetPassword';

export default function ResetPasswordRoute() {
  return <ResetPassword />;
}
