import type { ForgetPhoto } from './types';

export const forgetPhoto: ForgetPhoto = async (uri) => URL.revokeObjectURL(uri);
