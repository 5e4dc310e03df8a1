import { asciiDigits } from '@/core/domain/digits';
import { settings } from '@/core/domain/settings';

const MASK = '•••';

const { whatsappChat, whatsappApi, whatsappInvite } = settings.hosts;
const WHATSAPP_LINK = new RegExp(
  `(?:https?://)?(?:${[whatsappChat, whatsappApi, whatsappInvite].join('|').replace(/\./g, '\\.')})\\S*`,
  'gi',
);
// Takes every such word in one go, so that a long one without "@" is read only once.
const EMAIL = /[a-z0-9._%+-]+(@[a-z0-9.-]+\.[a-z]{2,})?/gi;
const DIGIT = '[0-9\\u0660-\\u0669\\u06f0-\\u06f9]';
const LONG_NUMBER = new RegExp(`\\+?${DIGIT}(?:[ ./-]?${DIGIT}){7,}`, 'g');
const MASKS = new RegExp(`(?:${MASK}[\\s,;/]*)+`, 'g');

/** A text as others may see it: links to a chat, e-mail addresses and phone numbers blanked. */
export function maskContacts(text: string): string {
  return text
    .replace(WHATSAPP_LINK, MASK)
    .replace(EMAIL, (word, domain: string | undefined) => (domain ? MASK : word))
    .replace(LONG_NUMBER, (number, offset: number, whole: string) =>
      isMoment(asciiDigits(number), whole.charAt(offset + number.length)) ? number : MASK,
    )
    .replace(MASKS, `${MASK} `)
    .trimEnd();
}

const DAY = '(?:0?[1-9]|[12]\\d|3[01])';
const MONTH = '(?:0?[1-9]|1[0-2])';
const YEAR = '(?:19|20)\\d\\d';
const DATE = `(?:${['/', '-', '\\.'].map((sign) => DAY + sign + MONTH + sign + YEAR).join('|')}|${YEAR}-${MONTH}-${DAY})`;
const HOUR = '(?:[01]?\\d|2[0-3])';
const TIMES = `${HOUR}\\.[0-5]\\d[ /-]${HOUR}\\.[0-5]\\d`;
const MOMENT = new RegExp(`^(?:${DATE}(?:[ /-]${DATE})?(?: ${TIMES})?|${TIMES})$`);
const DATE_AND_HOUR = new RegExp(`^${DATE} ${HOUR}$`);

/** "12/05/2025", "09.00-18.00" or the like: long, but what people agree on, not a phone number. */
function isMoment(number: string, next: string): boolean {
  return MOMENT.test(number) || (/[h:]/i.test(next) && DATE_AND_HOUR.test(number));
}
