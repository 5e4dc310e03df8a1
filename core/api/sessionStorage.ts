import { secureStorage } from '@/platform/secureStorage';
import type { KeyValueStorage } from '@/platform/types';

import { inTurn } from './inTurn';

/** A session takes two or three. A greater number is a spoilt one, and reading on would take minutes. */
const MOST_PIECES = 100;

/** All that stands in it beside the session: it cannot be listed, and has to be emptied one day. */
export const secureKeys = {
  profile: 'kavo.profile',
  device: 'kavo.device.id',
  guestArrival: 'kavo.arrival.guest',
} as const;

const storeKey = (key: string) => key.replace(/[^A-Za-z0-9._-]/g, '_');

async function countPieces(key: string): Promise<number> {
  const count = await secureStorage.getItem(`${key}.n`);
  return count !== null && /^\d+$/.test(count) && Number(count) <= MOST_PIECES ? Number(count) : 0;
}

async function read(key: string): Promise<string | null> {
  const count = await countPieces(key);
  if (count === 0) return null;
  const pieces = await Promise.all(
    Array.from({ length: count }, (_, i) => secureStorage.getItem(`${key}.${i}`)),
  );
  return pieces.includes(null) ? null : pieces.join('');
}

async function remove(key: string): Promise<void> {
  const count = await countPieces(key);
  for (let i = 0; i < count; i++) await secureStorage.removeItem(`${key}.${i}`);
  await secureStorage.removeItem(`${key}.n`);
}

/** Secure stores refuse long values: a text is kept in pieces, and their number beside them. */
function piecesOf(value: string): string[] {
  const pieces: string[] = [];
  for (let start = 0; start < value.length; start += pieces.at(-1)?.length ?? 0) {
    const piece = value.slice(start, start + secureStorage.longest);
    // Phones store UTF-8, which loses both halves of an emoji that is cut in two.
    const isCut = piece.length === secureStorage.longest && /[\uD800-\uDBFF]$/.test(piece);
    pieces.push(isCut ? piece.slice(0, -1) : piece);
  }
  return pieces;
}

async function write(key: string, value: string): Promise<void> {
  const pieces = piecesOf(value);
  // A single one is replaced at a stroke: other tabs of a browser may read it at any moment.
  if (pieces.length !== 1 || (await countPieces(key)) !== 1) await remove(key);
  for (const [i, piece] of pieces.entries()) await secureStorage.setItem(`${key}.${i}`, piece);
  // Last, so that a write that stops half way reads as absent.
  await secureStorage.setItem(`${key}.n`, String(pieces.length));
}

/**
 * A store for texts of any length: the session, the cached profile, a guest's arrival. Two writes of
 * one key at once would mix their pieces.
 */
export const sessionStorage: KeyValueStorage = {
  getItem: (key) => inTurn(storeKey(key), () => read(storeKey(key))),
  setItem: (key, value) => inTurn(storeKey(key), () => write(storeKey(key), value)),
  removeItem: (key) => inTurn(storeKey(key), () => remove(storeKey(key))),
};
