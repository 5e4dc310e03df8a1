import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const SignIn = laterScreen('auth', 'SignIn');

export default function SignInRoute() {
  const { selection } = useParameters<{ selection?: string }>();
  return <SignIn keepsSelection={Boolean(selection)} />;
}
