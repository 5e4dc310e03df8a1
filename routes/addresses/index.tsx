import { AddressesScreen } from '@/account/addresses/AddressesScreen';

export default function AddressesRoute() {
  return <AddressesScreen />;
}
