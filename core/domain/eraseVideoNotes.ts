/** What these boxes hold is split into boxes again. */
const CONTAINERS = ['moov', 'trak', 'mdia'];

/** Notes of the camera: the place, the device, the time. No player needs them. */
const NOTES = ['udta', 'meta', 'uuid'];

/**
 * Takes away what the camera noted in an MP4 or MOV file, such as the place where it was taken. In
 * place and without a change of length, since the file says at which byte each picture begins.
 */
export function eraseVideoNotes(video: Uint8Array): void {
  const view = new DataView(video.buffer, video.byteOffset, video.byteLength);
  eraseBetween(0, video.length);

  function eraseBetween(start: number, end: number): void {
    let at = start;
    while (at + 8 <= end) {
      const type = String.fromCharCode(...video.subarray(at + 4, at + 8));
      const [head, length] = sizeAt(at, end);
      // Damaged from here on.
      if (length < head) return;
      const next = Math.min(at + length, end);
      if (CONTAINERS.includes(type)) eraseBetween(at + head, next);
      if (NOTES.includes(type)) {
        video.fill(0, at + head, next);
        // "free": room that nobody reads.
        video.set([0x66, 0x72, 0x65, 0x65], at + 4);
      }
      at = next;
    }
  }

  /** The length of a box's head, and of the whole box. */
  function sizeAt(at: number, end: number): [head: number, length: number] {
    const size = view.getUint32(at);
    if (size === 0) return [8, end - at];
    if (size > 1) return [8, size];
    // Too long for 32 bits: the length follows in 64.
    return [16, at + 16 <= end ? view.getUint32(at + 8) * 2 ** 32 + view.getUint32(at + 12) : 0];
  }
}
