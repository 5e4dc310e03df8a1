import { laterScreen } from '@/screens/laterScreen';
import { useParameters } from '@/shell/root/useParameters';

const EditAddressScreen = laterScreen('account', 'EditAddressScreen');

export default function EditAddressRoute() {
  const { id, pick, label } = useParameters<{
    id?: string;
    pick?: string;
    label?: string;
  }>();
  return <EditAddressScreen id={id} pick={pick} label={label} />;
}
