import { ProGallery } from '@/pro/shell';

export { ErrorBoundary } from 'expo-router';

export default function ProGalleryRoute() {
  return <ProGallery />;
}
