import type { ForgetPhoto } from './types';

/** Where the picker and the editor keep their copies: the user's own photo is never touched. */
const COPIES = /\/(ImagePicker|ImageManipulator)\//;

export const forgetPhoto: ForgetPhoto = async (uri) => {
  if (!COPIES.test(uri)) return;
  try {
    const { File } = await import('expo-file-system');
    new File(uri).delete();
  } catch {
    // Gone already.
  }
};
