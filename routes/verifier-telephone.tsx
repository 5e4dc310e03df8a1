import { laterScreen } from '@/screens/laterScreen';

const PhoneVerifyScreen = laterScreen('account', 'PhoneVerifyScreen');

export default function PhoneVerifyRoute() {
  return <PhoneVerifyScreen />;
}
