import { cutText } from '@/core/domain/cutText';

export const ADDRESS_MAX = 200;

export type AddressNote = 'read' | 'kept' | 'unread';

/** The address field after the map has read an address: what somebody typed always stays. */
export function addressFromMap(
  line: string,
  readAddress: string | null,
): { line: string; note: AddressNote | null } {
  const typed = line.trim();
  const read = readAddress?.trim() ?? '';
  if (typed) return { line, note: read && read !== typed ? 'kept' : null };
  return read ? { line: cutText(read, ADDRESS_MAX), note: 'read' } : { line, note: 'unread' };
}
