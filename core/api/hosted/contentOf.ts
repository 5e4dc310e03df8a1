import type { UploadFile } from '@/core/api/records';
import { ApiError, toApiError } from '@/core/domain/errors';

/**
 * Always a plain buffer: a phone cannot make a `Blob` of bytes, and the library would send a byte
 * array as JSON. Of a view on a larger buffer, only its own range.
 */
export async function bufferOf(content: Blob | Uint8Array): Promise<ArrayBuffer> {
  if (content instanceof Uint8Array) return new Uint8Array(content).buffer;
  return new Response(content).arrayBuffer();
}

/** The content of a file to upload. Nothing to store is a failure, not an empty file. */
export async function contentOf({ blob, uri }: UploadFile): Promise<ArrayBuffer> {
  const content = blob ? await bufferOf(blob) : uri ? await readAddress(uri) : null;
  if (!content?.byteLength) throw new ApiError('VALIDATION');
  return content;
}

async function readAddress(uri: string): Promise<ArrayBuffer> {
  try {
    const file = await fetch(uri);
    // For a file that is gone, some phones answer with a text that says so.
    return file.ok ? await file.arrayBuffer() : new ArrayBuffer(0);
  } catch (failure) {
    throw toApiError(failure);
  }
}
