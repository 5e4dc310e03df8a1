import { z } from 'zod';

import { normalizePhone } from '@/core/domain/phone';
import { isTechnicalEmail, phoneLoginEmail } from '@/core/domain/phoneLogin';

/** The rules that several forms share. A message is a dictionary key. */

/** Trimmed text of at most `max` characters. */
export const shortText = (max: number) => z.string().trim().max(max, 'validation.tooLong');

/** As `shortText`, for a field that the form may also leave out. */
export const optionalText = (max: number) => shortText(max).optional();

export const personName = (max = 80) =>
  z.string().trim().min(2, 'validation.name').max(max, 'validation.tooLong');

// A number that begins with Morocco's code must be a whole Moroccan one. Taken for a foreign number,
// a mistyped one would open an account that its owner can't enter again.
const PHONE = /^(?:(?:\+212|0)[5-7]\d{8}|\+(?!212)\d{8,15})$/;

export const phone = z.string().trim().overwrite(normalizePhone).regex(PHONE, 'validation.phone');

export const email = z.string().trim().toLowerCase().pipe(z.email('validation.email').max(254));

/** An address that people can be written to, as an account needs it. */
export const accountEmail = email.refine(
  (address) => !isTechnicalEmail(address),
  'validation.email',
);

export const newPassword = z.string().min(8, 'validation.password').max(72, 'validation.tooLong');

/** The address behind what someone typed to sign in, an e-mail address or a phone number. */
export function loginEmailFor(identifier: string): string | null {
  if (identifier.includes('@')) return email.safeParse(identifier).data ?? null;
  const number = phone.safeParse(identifier);
  return number.success ? phoneLoginEmail(number.data) : null;
}
