import type { IconName } from './Glyph';

/** Points to where the next screen comes from. */
export const forwardChevron = (rtl: boolean): IconName =>
  rtl ? 'chevron-back' : 'chevron-forward';
