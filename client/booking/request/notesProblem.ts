import { contactFieldProblem } from '@/core/domain/contacts/contactGuard';
import type { TextKey } from '@/core/i18n/dictionaries';

export const MAX_NOTES_LENGTH = 1000;
const MIN_VISIT_DESCRIPTION = 10;

/** A technical visit is prepared from what the client writes. */
export const lacksDescription = (notes: string, isVisit: boolean): boolean =>
  isVisit && notes.trim().length < MIN_VISIT_DESCRIPTION;

/** The text that says why these notes can't be sent; null when they can. */
export function notesProblem(notes: string, isVisit: boolean): TextKey | null {
  if (notes.trim().length > MAX_NOTES_LENGTH) return 'validation.tooLong';
  if (notes.trim() === '') return null;
  const contact = contactProblem(notes);
  if (contact) return `booking.notesContact.${contact}`;
  return lacksDescription(notes, isVisit) ? 'errors.DESCRIPTION_REQUIRED' : null;
}

function contactProblem(notes: string) {
  try {
    const problem = contactFieldProblem('customer_notes', notes);
    return problem === 'NAME_DIGITS' ? null : problem;
  } catch {
    // A text that the guard cannot read must not keep anyone from booking.
    return null;
  }
}
