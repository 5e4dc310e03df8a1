import { laterScreen } from '@/screens/laterScreen';

const AddressesScreen = laterScreen('AddressesScreen');

export default function AddressesRoute() {
  return <AddressesScreen />;
}
