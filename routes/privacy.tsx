import { laterScreen } from '@/screens/laterScreen';

const PrivacyScreen = laterScreen('account', 'PrivacyScreen');

export default function PrivacyScreenRoute() {
  return <PrivacyScreen />;
}
