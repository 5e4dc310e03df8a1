import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ClientRecordRoute() {
  return <ScreenInProgress name="ClientRecord" />;
}
