import type { KnownErrorCode } from '@/core/domain/errors';

export const MAX_UPLOAD_BYTES = 5 * 1024 * 1024;
export const PHOTO_MIME_TYPES: readonly string[] = ['image/jpeg', 'image/png', 'image/webp'];
export const DOCUMENT_MIME_TYPES: readonly string[] = [
  'image/jpeg',
  'image/png',
  'application/pdf',
];
export const MAX_BOOKING_PHOTOS = 5;

export function validateUpload(
  file: { size: number; type: string },
  allowedTypes: readonly string[],
): KnownErrorCode | null {
  if (file.size > MAX_UPLOAD_BYTES) return 'FILE_TOO_LARGE';
  return allowedTypes.includes(file.type) ? null : 'FILE_TYPE_NOT_ALLOWED';
}

/** The ending that a file keeps in its storage path; the rest of its name is dropped. */
export function safeFileName(name: string): string {
  const ending = name
    .slice(name.lastIndexOf('.') + 1)
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '')
    .slice(0, 5);
  return ending && `.${ending}`;
}
