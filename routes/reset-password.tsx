import { laterScreen } from '@/screens/laterScreen';

const ResetPassword = laterScreen('auth', 'ResetPassword');

export default function ResetPasswordRoute() {
  return <ResetPassword />;
}
