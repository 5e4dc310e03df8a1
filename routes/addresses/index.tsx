import { laterScreen } from '@/screens/laterScreen';

const AddressesScreen = laterScreen('account', 'AddressesScreen');

export default function AddressesRoute() {
  return <AddressesScreen />;
}
