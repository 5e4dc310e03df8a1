import type { GalleryPhoto } from '@/core/api/records';
import type { Tone } from '@/core/domain/types';
import type { IconName } from '@/shell/ui';

/** How a photo's standing looks; its text is `gallery.` and the status. */
export const galleryStatus: Record<GalleryPhoto['status'], { tone: Tone; icon: IconName }> = {
  pending: { tone: 'warning', icon: 'hourglass-outline' },
  published: { tone: 'success', icon: 'checkmark-circle-outline' },
  rejected: { tone: 'danger', icon: 'close-circle-outline' },
};
