/** In pixels. */
export const CHAT_PHOTO_MAX_SIDE = 1600;

/** The side to shrink a photo by, the other following; null when it fits already. */
export function fitWithin(
  width: number,
  height: number,
  max: number = CHAT_PHOTO_MAX_SIDE,
): { width: number } | { height: number } | null {
  if (!(width > 0 && height > 0) || Math.max(width, height) <= max) return null;
  return width >= height ? { width: max } : { height: max };
}
