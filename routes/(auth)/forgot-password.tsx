import { laterScreen } from '@/screens/laterScreen';

const ForgotPassword = laterScreen('ForgotPassword');

export default function ForgotPasswordRoute() {
  return <ForgotPassword />;
}
