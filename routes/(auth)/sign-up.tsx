import { SignUp } from '@/shell/auth/SignUp';

export default function SignUpRoute() {
  return <SignUp />;
}
