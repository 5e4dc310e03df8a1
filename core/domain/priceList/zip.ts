import { Inflate } from 'fflate';

/** The largest part of a workbook that is read; a small file may unpack without end. */
const MAX_ENTRY_BYTES = 20_000_000;
/** The inflater hands out what a piece gives only once it has read it whole, up to 1,032 times as much. */
const PIECE_BYTES = 4096;

const END_RECORD_BYTES = 22;
const MAX_COMMENT_BYTES = 65_535;

interface Entry {
  method: number;
  compressedSize: number;
  size: number;
  headerAt: number;
}

/**
 * The texts of the wanted entries of a ZIP archive, by name. Fails with "XLSX_INVALID" or
 * "XLSX_TOO_BIG", whatever the bytes are.
 */
export async function unzipEntries(
  bytes: Uint8Array,
  wanted: (name: string) => boolean,
): Promise<Map<string, string>> {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const decoder = new TextDecoder();
  try {
    // Gathered first: an archive may list one name many thousand times.
    const entries = readDirectory(view, (start, length) =>
      decoder.decode(bytes.subarray(start, start + length)),
    );
    const texts = new Map<string, string>();
    for (const [name, entry] of entries) {
      if (wanted(name)) texts.set(name, decoder.decode(readEntry(bytes, view, entry)));
    }
    return texts;
  } catch (error) {
    if (error instanceof Error && error.message === 'XLSX_TOO_BIG') throw error;
    // A position outside the file or a damaged stream.
    throw new Error('XLSX_INVALID', { cause: error });
  }
}

function readDirectory(
  view: DataView,
  nameAt: (start: number, length: number) => string,
): Map<string, Entry> {
  const end = findEndRecord(view);
  const count = view.getUint16(end + 10, true);
  let at = view.getUint32(end + 16, true);

  const entries = new Map<string, Entry>();
  for (let index = 0; index < count; index += 1) {
    if (view.getUint32(at, true) !== 0x02014b50) throw new Error('XLSX_INVALID');
    const nameLength = view.getUint16(at + 28, true);
    entries.set(nameAt(at + 46, nameLength), {
      method: view.getUint16(at + 10, true),
      compressedSize: view.getUint32(at + 20, true),
      size: view.getUint32(at + 24, true),
      headerAt: view.getUint32(at + 42, true),
    });
    at += 46 + nameLength + view.getUint16(at + 30, true) + view.getUint16(at + 32, true);
  }
  return entries;
}

function findEndRecord(view: DataView): number {
  const last = view.byteLength - END_RECORD_BYTES;
  for (let at = last; at >= Math.max(0, last - MAX_COMMENT_BYTES); at -= 1) {
    if (view.getUint32(at, true) === 0x06054b50) return at;
  }
  throw new Error('XLSX_INVALID');
}

function readEntry(bytes: Uint8Array, view: DataView, entry: Entry): Uint8Array {
  const { method, compressedSize, size, headerAt } = entry;
  if (size > MAX_ENTRY_BYTES) throw new Error('XLSX_TOO_BIG');

  const start =
    headerAt + 30 + view.getUint16(headerAt + 26, true) + view.getUint16(headerAt + 28, true);
  const data = bytes.subarray(start, start + compressedSize);
  if (method === 8) return inflate(data);
  if (method !== 0) throw new Error('XLSX_INVALID');
  if (data.length > MAX_ENTRY_BYTES) throw new Error('XLSX_TOO_BIG');
  return data;
}

function inflate(data: Uint8Array): Uint8Array {
  const pieces: Uint8Array[] = [];
  let size = 0;
  const inflater = new Inflate((piece) => {
    size += piece.length;
    if (size > MAX_ENTRY_BYTES) throw new Error('XLSX_TOO_BIG');
    pieces.push(piece);
  });
  for (let at = 0; at < data.length || at === 0; at += PIECE_BYTES) {
    inflater.push(data.subarray(at, at + PIECE_BYTES), at + PIECE_BYTES >= data.length);
  }

  const whole = new Uint8Array(size);
  let filled = 0;
  for (const piece of pieces) {
    whole.set(piece, filled);
    filled += piece.length;
  }
  return whole;
}
