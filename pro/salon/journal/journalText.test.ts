import { dateFormats } from '@/pro/kit';

import { journalText } from './journalText';

const stamp = (instant: string) => instant && dateFormats('fr').time(instant);
const at = (hour: number) => `2026-05-04T${hour}:00:00Z`;

it.each([
  [
    'booking_reassigned',
    { service: 'Coupe', start: at(10), from: null, to: '' },
    '« Coupe » du 11:00 : — → peu importe',
    '«Coupe» بتاريخ 11:00: — ← لا يهم',
  ],
  [
    'booking_cancelled',
    { service: 'Coupe', start: at(10), by_client: true },
    '« Coupe » du 11:00 annulé par le client',
    'إلغاء «Coupe» بتاريخ 11:00 من طرف الزبون',
  ],
  [
    'sale_voided',
    { amount_cents: 1250, label: '' },
    'Encaissement annulé : 12,5 DH',
    'إلغاء قبض: 12,5 درهم',
  ],
  ['sale_voided', { label: 'Thé' }, 'Encaissement annulé : 0 DH (Thé)', 'إلغاء قبض: 0 درهم (Thé)'],
  ['appointment_no_show', {}, 'Absence au rendez-vous du  : client', 'غياب عن موعد : زبون'],
  ['toString', { name: 'Rim' }, 'Action enregistrée', 'عملية مسجلة'],
])('tells %s', (action, details, french, arabic) => {
  expect(journalText('fr')?.line(action, details, stamp)).toBe(french);
  // Names in another script are kept apart, by marks that nobody sees.
  const seen = journalText('ar')
    ?.line(action, details, stamp)
    .replace(/[\u200F\u2068\u2069]/g, '');
  expect(seen).toBe(arabic);
});

it('leaves another language to its caller', () => expect(journalText('de')).toBeUndefined());
