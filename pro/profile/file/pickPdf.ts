import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

import type { UploadFile } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { MAX_UPLOAD_BYTES } from '@/core/domain/uploads';
import { forgetPhoto } from '@/platform/forgetPhoto';
import { readBytes } from '@/shell/ui';

const PDF = 'application/pdf';

export function pdfPickerAvailable(): boolean {
  try {
    return Platform.OS === 'web' || requireOptionalNativeModule('ExpoDocumentPicker') !== null;
  } catch {
    return false;
  }
}

/**
 * A PDF to upload, read at once: the picker's copy of somebody's papers stays on the device no longer
 * than that. Null when the user changes their mind.
 */
export async function pickPdf(): Promise<UploadFile | null> {
  if (!pdfPickerAvailable()) return null;
  // Looked up here: an installed app that is older than this code may lack it.
  const { getDocumentAsync } =
    require('expo-document-picker') as typeof import('expo-document-picker');
  const picked = await getDocumentAsync({ type: PDF, copyToCacheDirectory: true, base64: false });
  const file = picked.assets?.[0];
  if (!file) return null;
  try {
    const type = file.mimeType || (/\.pdf$/i.test(file.name ?? '') ? PDF : '');
    if (type !== PDF) throw new ApiError('FILE_TYPE_NOT_ALLOWED');
    if ((file.size ?? 0) > MAX_UPLOAD_BYTES) throw new ApiError('FILE_TOO_LARGE');
    const blob = await readBytes(file.uri);
    if (blob.length > MAX_UPLOAD_BYTES) throw new ApiError('FILE_TOO_LARGE');
    return { name: file.name || 'document.pdf', type, size: blob.length, blob };
  } finally {
    void forgetPhoto(file.uri);
  }
}
