import { ProClient } from '@/pro/shell';
import { useParameters } from '@/shell/root/useParameters';

export { ErrorBoundary } from 'expo-router';

export default function ProClientRoute() {
  const { id } = useParameters<{ id: string }>();
  return <ProClient id={id} />;
}
