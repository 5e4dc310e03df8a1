import { laterScreen } from '@/screens/laterScreen';

const SignUp = laterScreen('auth', 'SignUp');

export default function SignUpRoute() {
  return <SignUp />;
}
