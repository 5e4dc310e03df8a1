import { ProArrivalQr } from '@/pro/shell';

export default function ProArrivalQrRoute() {
  return <ProArrivalQr />;
}
