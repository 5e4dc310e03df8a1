import { laterScreen } from '@/screens/laterScreen';

const SignUp = laterScreen('SignUp');

export default function SignUpRoute() {
  return <SignUp />;
}
