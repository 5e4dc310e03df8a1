import type { ForgetPhoto } from './types';

/** Where the pickers and the editor keep their copies: the user's own file is never touched. */
const COPIES = /\/(ImagePicker|ImageManipulator|DocumentPicker)\//;

export const forgetPhoto: ForgetPhoto = async (uri) => {
  if (!COPIES.test(uri)) return;
  try {
    const { File } = await import('expo-file-system');
    new File(uri).delete();
  } catch {
    // Gone already.
  }
};
