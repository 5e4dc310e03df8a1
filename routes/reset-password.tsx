import { laterScreen } from '@/screens/laterScreen';

const ResetPassword = laterScreen('ResetPassword');

export default function ResetPasswordRoute() {
  return <ResetPassword />;
}
