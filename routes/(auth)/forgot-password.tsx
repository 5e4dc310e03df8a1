import { laterScreen } from '@/screens/laterScreen';

const ForgotPassword = laterScreen('auth', 'ForgotPassword');

export default function ForgotPasswordRoute() {
  return <ForgotPassword />;
}
