import type { Locale } from '@/core/domain/types';
import { layoutDirection } from '@/platform/layoutDirection';
import { setPageLanguage } from '@/platform/pageLanguage';
import { plainStorage } from '@/platform/plainStorage';
import { reloadApp } from '@/platform/reloadApp';

import { isRTL } from './locales';

type Side = 'left' | 'right';

const opposite = (side: Side): Side => (side === 'left' ? 'right' : 'left');

/** The style side that puts an element on this side of the screen, whatever the layout mirrors. */
export const side = (physicalSide: Side): Side =>
  layoutDirection.mirrorsSides() ? opposite(physicalSide) : physicalSide;

/** The alignment that puts a line where its reading starts. */
export const textStart = (rightToLeftText: boolean): Side =>
  side(rightToLeftText ? 'right' : 'left');

/** The language for which the app was last reloaded. */
const RELOAD_MARKER = 'app.directionReload';

/** Turns the layout for a language; on a phone that takes one reload, and never a second. */
export async function applyDirection(locale: Locale): Promise<void> {
  setPageLanguage(locale);
  const { needsReload } = layoutDirection.setRightToLeft(isRTL(locale));
  try {
    if (!needsReload) return await plainStorage.removeItem(RELOAD_MARKER);

    const reloadedFor = await plainStorage.getItem(RELOAD_MARKER).catch(() => null);
    if (reloadedFor === locale) return;
    await plainStorage.setItem(RELOAD_MARKER, locale);
    await reloadApp();
  } catch {
    // The direction then changes at the next start. Reloading without the marker could go on for
    // ever on a phone that refuses the direction.
  }
}
