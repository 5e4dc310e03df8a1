import type { CopyText } from './types';

export const copyText: CopyText = async (text) => {
  try {
    // Missing on a page that was served without encryption.
    await (navigator.clipboard as Clipboard | undefined)!.writeText(text);
    return true;
  } catch {
    return false;
  }
};
