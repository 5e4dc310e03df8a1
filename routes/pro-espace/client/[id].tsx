import { ProClient } from '@/pro/shell';
import { useParameters } from '@/shell/root/useParameters';

export default function ProClientRoute() {
  const { id } = useParameters<{ id: string }>();
  return <ProClient id={id} />;
}
