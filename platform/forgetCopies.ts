import { copyFolders } from './copyFolders';
import type { ForgetCopies } from './types';

export const forgetCopies: ForgetCopies = async () => {
  try {
    const { Directory, Paths } = await import('expo-file-system');
    for (const name of copyFolders) {
      const folder = new Directory(Paths.cache, name);
      if (folder.exists) folder.delete();
    }
  } catch {
    // A phone that refuses clears this folder itself when it is short of room.
  }
};
