import { ProQrLinks } from '@/pro/shell';

export default function ProQrLinksRoute() {
  return <ProQrLinks />;
}
