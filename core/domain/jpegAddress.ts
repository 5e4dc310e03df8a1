const CHUNK = 0x8000;

export const isJpeg = (bytes: Uint8Array): boolean => bytes[0] === 0xff && bytes[1] === 0xd8;

/** A picture as an address that holds it, where no file is to be kept. */
export function jpegAddress(bytes: Uint8Array): string {
  let text = '';
  // In pieces: an engine takes only so many arguments at once.
  for (let i = 0; i < bytes.length; i += CHUNK) {
    text += String.fromCharCode(...bytes.subarray(i, i + CHUNK));
  }
  return `data:image/jpeg;base64,${btoa(text)}`;
}
