import type { GalleryPhoto } from '@/core/api/records';
import { demoNow } from '@/core/demo/seed/demoTexts';
import { maskContacts } from '@/core/domain/contacts/maskContacts';

/** The caption as others may see it; empty when there is none. */
export const shownCaption = ({ caption }: Pick<GalleryPhoto, 'caption'>): string =>
  maskContacts(demoNow(caption));
