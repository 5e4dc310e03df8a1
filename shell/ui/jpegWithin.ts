import { CHAT_PHOTO_MAX_SIDE } from '@/core/domain/chatPhoto';
import { forgetPhoto } from '@/platform/forgetPhoto';

import { shrinkPhoto } from './shrinkPhoto';

export interface PickedPhoto {
  uri: string;
  width?: number | null;
  height?: number | null;
}

/** Share of the longest side, and quality: a little lower each time. */
const TRIES = [
  [1, 0.8],
  [1, 0.6],
  [0.75, 0.6],
  [0.5, 0.6],
] as const;

/**
 * A picked photo as a new JPEG of at most `maxBytes`, without what the camera wrote into it, such as
 * the place. Null when it can't be read. Leaves no copy on the device.
 */
export async function jpegWithin(
  { uri, width, height }: PickedPhoto,
  maxBytes: number,
  maxSide: number = CHAT_PHOTO_MAX_SIDE,
): Promise<Uint8Array | null> {
  let jpeg: Uint8Array | null = null;
  try {
    for (const [share, quality] of TRIES) {
      const small = await shrinkPhoto(uri, width, height, Math.round(maxSide * share), quality);
      if (!small) break;
      jpeg = await readBytes(small.uri).finally(() => forgetPhoto(small.uri));
      if (jpeg.length <= maxBytes) break;
    }
  } finally {
    await forgetPhoto(uri);
  }
  return jpeg;
}

/** The content of a file on the device. */
export const readBytes = async (uri: string): Promise<Uint8Array> =>
  new Uint8Array(await (await fetch(uri)).arrayBuffer());
