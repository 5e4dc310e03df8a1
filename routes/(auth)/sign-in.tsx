import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const SignIn = laterScreen('auth', 'SignIn');

export default function SignInRoute() {
  const { selection } = useLocalSearchParams<{ selection?: string }>();
  return <SignIn keepsSelection={Boolean(selection)} />;
}
