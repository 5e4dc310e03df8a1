import { asciiDigits } from '@/core/domain/digits';

// Copied numbers often carry invisible direction marks.
const SEPARATORS = /[\s.\-()/\u00a0\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/** A typed number without its decoration. Whether it is a phone number is the `phone` rule's to say. */
export function normalizePhone(text: string): string {
  return asciiDigits(text)
    .replace(SEPARATORS, '')
    .replace(/^\uff0b/, '+')
    .replace(/^00/, '+')
    .replace(/^212\d{9,10}$/, '+$&')
    .replace(/^\+2120([5-7]\d{8})$/, '+212$1')
    .replace(/^[5-7]\d{8}$/, '0$&');
}

/** The national and the international form of a Moroccan number meet here: both give "212…". */
export function canonicalPhoneDigits(text: string): string {
  return text.replace(/[^0-9]/g, '').replace(/^0([5-7]\d{8})$/, '212$1');
}

export function internationalPhone(text: string): string {
  return `+${canonicalPhoneDigits(text)}`;
}
