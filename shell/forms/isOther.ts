import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { asciiTyped } from '@/core/domain/digits';

/** What storing leaves of a text: "90,50" comes back as "90.5", a note without its contacts. */
function gistOf(text: string): string | number {
  const typed = asciiTyped(text).trim().replace(',', '.');
  if (typed !== '' && !Number.isNaN(Number(typed))) return Number(typed);
  return maskContacts(text)
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
}

/**
 * Whether something else is stored than what was sent. A week or a list may come back in other parts, so
 * that nobody can tell.
 */
export const isOther = (stored: unknown, sent: unknown): boolean =>
  typeof stored === 'string' && typeof sent === 'string'
    ? gistOf(stored) !== gistOf(sent)
    : typeof stored !== 'object' && stored !== sent;
