import { copyFolders } from './copyFolders';
import type { ForgetPhoto } from './types';

/** The user's own file is never touched. */
const isCopy = (uri: string) => copyFolders.some((folder) => uri.includes(`/${folder}/`));

export const forgetPhoto: ForgetPhoto = async (uri) => {
  if (!isCopy(uri)) return;
  try {
    const { File } = await import('expo-file-system');
    new File(uri).delete();
  } catch {
    // Gone already.
  }
};
