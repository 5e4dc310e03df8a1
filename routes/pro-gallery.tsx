import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProGalleryScreenRoute() {
  return <ScreenInProgress title="gallery.title" />;
}
