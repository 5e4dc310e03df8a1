import { ProGallery } from '@/pro/shell';

export default function ProGalleryRoute() {
  return <ProGallery />;
}
