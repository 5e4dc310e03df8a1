import { useLocalSearchParams } from 'expo-router';

import { SignIn } from '@/shell/auth/SignIn';

export default function SignInRoute() {
  const { selection } = useLocalSearchParams<{ selection?: string }>();
  return <SignIn keepsSelection={Boolean(selection)} />;
}
