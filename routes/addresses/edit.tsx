import { useLocalSearchParams } from 'expo-router';

import { laterScreen } from '@/screens/laterScreen';

const EditAddressScreen = laterScreen('account', 'EditAddressScreen');

export default function EditAddressRoute() {
  const { id, pick, label } = useLocalSearchParams<{
    id?: string;
    pick?: string;
    label?: string;
  }>();
  return <EditAddressScreen id={id} pick={pick} label={label} />;
}
