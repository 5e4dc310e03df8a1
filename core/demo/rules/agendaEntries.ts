import { cutText } from '@/core/domain/cutText';
import { maskContacts } from '@/core/domain/contacts/maskContacts';

/** Of an appointment's price and of a sale. */
export const MAX_AMOUNT_CENTS = 10_000_000;

/** What a professional typed, as the agenda and the cash register keep it. */
export const agendaLabel = (text = ''): string => cutText(maskContacts(text).trim(), 80);
