import type { CopyText } from './types';

export const copyText: CopyText = async (text) => {
  try {
    // Looked up here: an installed app that is older than this code may lack it.
    const { setStringAsync } = await import('expo-clipboard');
    return await setStringAsync(text);
  } catch {
    return false;
  }
};
