/*
 * Checks that the many ways of typing a phone number lead to one form, and that the addresses
 * derived from such numbers are recognised and kept off the screen.
 */
import { canonicalPhoneDigits, internationalPhone, normalizePhone } from '@/core/domain/phone';
import {
  displayEmail,
  isPhoneLoginEmail,
  isTechnicalEmail,
  PHONE_LOGIN_DOMAIN,
} from '@/core/domain/phoneLogin';
import { settings } from '@/core/domain/settings';

// The cases cover other digits, invisible direction marks and a full-width plus. In 2120612345678
// the plus is added first, and then the national 0 after 212 is dropped.
it.each([
  ['06 12 34 56 78', '0612345678'],
  ['+212 (0)6 12 34 56 78', '+212612345678'],
  ['00212612345678', '+212612345678'],
  ['212612345678', '+212612345678'],
  ['2120612345678', '+212612345678'],
  ['612345678', '0612345678'],
  ['٠٦١٢٣٤٥٦٧٨', '0612345678'],
  ['\u202a+212\u00a0612-345-678\u202c', '+212612345678'],
  ['＋33 6.12.34.56.78', '+33612345678'],
  ['0033612345678', '+33612345678'],
])('reads the phone number %s as %s', (typed, expected) => {
  expect(normalizePhone(typed)).toBe(expected);
});

// Both forms must give the same digits, or one person could end up with two accounts.
it('gives one login identity to the national and the international form', () => {
  expect(canonicalPhoneDigits('+212612345678')).toBe('212612345678');
  expect(canonicalPhoneDigits('0612345678')).toBe('212612345678');
  expect(internationalPhone('0612345678')).toBe('+212612345678');
  expect(canonicalPhoneDigits('+33612345678')).toBe('33612345678');
});

// Eight digits are the fewest allowed; seven and sixteen fall outside the range.
it.each([
  [`21261234@${PHONE_LOGIN_DOMAIN.toUpperCase()}`, true],
  [`2126123@${PHONE_LOGIN_DOMAIN}`, false],
  [`2126123456781234@${PHONE_LOGIN_DOMAIN}`, false],
  [`212612345678@${settings.phoneLoginDomainOld}`, false],
  [`212612345678@${PHONE_LOGIN_DOMAIN}.com`, false],
  [null, false],
])('%s is the address of a phone account: %s', (email, expected) => {
  expect(isPhoneLoginEmail(email)).toBe(expected);
});

it('never shows a technical address', () => {
  // The old domain still counts as technical here, although `isPhoneLoginEmail` accepts only the
  // current one.
  expect(isTechnicalEmail(` 212612345678@${settings.phoneLoginDomainOld} `)).toBe(true);
  expect(displayEmail(`212612345678@${PHONE_LOGIN_DOMAIN}`)).toBeNull();
  expect(displayEmail(' ')).toBeNull();
  expect(displayEmail(' Ali@mail.example ')).toBe('Ali@mail.example');
});
