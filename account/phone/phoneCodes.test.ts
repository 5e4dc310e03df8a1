import { createTranslator } from '@/core/i18n/translate';
import { attemptsText, cleanSmsCode, phoneVerifyError, whatsappDeadline } from './phoneCodes';

const t = createTranslator('fr');
const MINUTE_MS = 60_000;
const startedAt = Date.parse('2026-05-04T09:00:00Z');

it.each([
  ['2026-05-04T09:05:00Z', 5],
  ['2026-05-04T09:15:00Z', 10],
  ['soon', 10],
])('waits for WhatsApp, when the server says %s, for %i minutes', (expiry, minutes) => {
  expect(whatsappDeadline(expiry, startedAt)).toBe(startedAt + minutes * MINUTE_MS);
});

it.each([
  ['٤٢ - 17٠٩', '421709'],
  ['12345678', '123456'],
  [undefined, ''],
])('takes the typed code %j as %j', (typed, code) => {
  expect(cleanSmsCode(typed)).toBe(code);
});

it.each([
  ['WAIT', 61, true, t('phoneVerify.wait', { n: 2 }), false],
  ['WAIT', null, true, t('errors.WAIT'), false],
  ['SMS_OFF', null, true, t('errors.SMS_OFF'), true],
  ['SMS_OFF', null, false, t('errors.SMS_OFF'), false],
  ['NEWER_THAN_THE_APP', null, true, t('errors.UNKNOWN'), false],
])('after %s (%s s, WhatsApp: %s) says "%s"', (code, seconds, whatsapp, text, offerWhatsapp) => {
  expect(phoneVerifyError(t, code, seconds, whatsapp)).toEqual({ text, offerWhatsapp });
});

it('says that a code has expired when no attempt is left', () => {
  expect(attemptsText(t, 0)).toBe(t('errors.CODE_EXPIRED'));
});
