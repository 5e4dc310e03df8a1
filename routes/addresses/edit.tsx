import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function EditAddressRoute() {
  return <ScreenInProgress name="EditAddress" />;
}
