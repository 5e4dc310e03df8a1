import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function AddressesRoute() {
  return <ScreenInProgress name="Addresses" />;
}
