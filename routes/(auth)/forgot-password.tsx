import { ForgotPassword } from '@/shell/auth/ForgotPassword';

export default function ForgotPasswordRoute() {
  return <ForgotPassword />;
}
