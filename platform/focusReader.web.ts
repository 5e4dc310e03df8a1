import type { FocusReader } from './types';

// A browser's screen reader follows the page's own focus; the element needs a tab index.
export const focusReader: FocusReader = (element) =>
  (element as unknown as HTMLElement).focus({ preventScroll: true });
