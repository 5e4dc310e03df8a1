import { ProSpacePage } from '@/pro/shell';

export default function ProSpaceRoute() {
  return <ProSpacePage />;
}
