import { createTranslator } from '@/core/i18n/translate';
import { loadDictionary } from '@/core/i18n/dictionaries';

import { arrivalNameError } from './arrivalName';
import { aheadText, arrivalStatusText } from './arrivalStatus';
import { parseGuestArrival, type GuestArrival } from './guestArrival';

it.each([
  ['Jean-Marc', null],
  ["  N'Golo   Amine ", null],
  ['نور الهدى', null],
  ['É'.repeat(30), null],
  ['É'.repeat(31), 'ARRIVAL_NAME_INVALID'],
  ['Nadia2', 'ARRIVAL_NAME_INVALID'],
  ['Nadia٢', 'ARRIVAL_NAME_INVALID'],
  ['Nadia２', 'ARRIVAL_NAME_INVALID'],
  ['Dr. Nadia', 'ARRIVAL_NAME_INVALID'],
  ['nadia＠ici', 'ARRIVAL_NAME_INVALID'],
  ['10 €', 'ARRIVAL_NAME_INVALID'],
  ['   ', 'ARRIVAL_NAME_REQUIRED'],
])('takes “%s” for a first name: %s', (typed, error) =>
  expect(arrivalNameError(typed)).toBe(error),
);

it('counts the people ahead as Arabic does', async () => {
  await loadDictionary('ar');
  const t = createTranslator('ar');
  const texts = [NaN, -1, 0, 1, 2, 3.9, 10, 11, 99, 100, 102, 103, 111].map((n) => aheadText(t, n));
  expect(texts).toEqual([
    'لا أحد قبلك.',
    'لا أحد قبلك.',
    'لا أحد قبلك.',
    'شخص واحد قبلك.',
    'شخصان قبلك.',
    '3 أشخاص قبلك.',
    '10 أشخاص قبلك.',
    '11 شخصًا قبلك.',
    '99 شخصًا قبلك.',
    '100 شخص قبلك.',
    '102 شخص قبلك.',
    '103 أشخاص قبلك.',
    '111 شخصًا قبلك.',
  ]);
});

it.each([
  ['notified', ' Hajar ', 'Nous avons prévenu Hajar.'],
  ['notified', ' ', 'Nous avons prévenu l’équipe : le premier libre s’occupe de vous.'],
  ['waiting', null, 'Nous préviendrons le premier libre dès la fin d’une prestation.'],
  ['taken', 'Hajar', 'C’est votre tour.'],
])('says of one who is %s by “%s”: %s', async (status, who, text) => {
  await loadDictionary('fr');
  expect(arrivalStatusText(createTranslator('fr'), status, who)).toBe(text);
});

const NOW = Date.parse('2026-05-04T10:00:00Z');
const stored: GuestArrival = {
  id: '2F1c6a0e-8f0a-4f7e-9f3b-1f2e3d4c5b6a',
  guestKey: '0123456789abcdef0123456789abcdef',
  slug: 'salon-rose',
  salonId: 'salon',
  status: 'waiting',
  memberName: null,
  ahead: 2,
  arrivedAt: '2026-05-04T09:50:00Z',
  expiresAt: '2026-05-04T10:00:01Z',
};

it('remembers a guest for as long as they may wait', () => {
  expect(parseGuestArrival(JSON.stringify(stored), NOW)).toEqual(stored);
  const { salonId: _, arrivedAt: __, ...older } = { ...stored, memberName: 3, ahead: '2' };
  expect(parseGuestArrival(JSON.stringify(older), NOW)).toEqual({
    ...stored,
    ...{ salonId: '', arrivedAt: '', memberName: null, ahead: 0 },
  });
});

it.each([
  { expiresAt: '2026-05-04T10:00:00Z' },
  { expiresAt: 'soon' },
  { status: 'taken' },
  { id: 'arrival' },
  { guestKey: stored.guestKey.toUpperCase() },
  { slug: null },
])('forgets a guest with %o', (fields) =>
  expect(parseGuestArrival(JSON.stringify({ ...stored, ...fields }), NOW)).toBeNull(),
);

it.each([null, '', 'null', '3', '{"id":'])('takes the stored text %j for none', (text) =>
  expect(parseGuestArrival(text, NOW)).toBeNull(),
);
