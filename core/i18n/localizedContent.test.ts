import type { Locale } from '@/core/domain/types';

import { callBubble, callDuration, inboxPreview } from './callTexts';
import { closureText } from './closureTexts';
import {
  addressLabel,
  localizeService,
  localizeZone,
  quantityText,
  responseByText,
  unitName,
} from './localizedContent';
import type { Translator } from './translate';

it('keeps the French text where a translation is missing or blank', () => {
  const service = {
    name: 'Ménage',
    description: 'Chez vous',
    translations: { en: { name: 'Cleaning', description: ' ' } },
  };
  expect(localizeService(service, 'en')).toEqual({ ...service, name: 'Cleaning' });
  expect(localizeService(service, 'es')).toBe(service);
  expect(localizeZone(service, 'fr')).toBe(service);
});

it.each<[string, number, Locale, string]>([
  ['heure', 1, 'fr', '1 heure'],
  ['heure', 0, 'en', '0 hour'],
  [' Luminaire ', 4, 'en', '4 light fittings'],
  ['heure', 1, 'ar', 'ساعة'],
  ['heure', 2, 'ar', 'ساعتان'],
  ['heure', 3, 'ar', '3 ساعات'],
  ['luminaire', 100, 'ar', '100 مصباح'],
  ['bouquet', 3, 'fr', '3 bouquets'],
  ['bouquet', 3, 'en', '3 bouquet'],
  ['constructor', 1, 'en', '1 constructor'],
])('%s × %d in %s', (unit, quantity, locale, expected) => {
  expect(quantityText(unit, quantity, locale)).toBe(expected);
});

const showsKeyAndParams: Translator = (key, params) => `${key} ${JSON.stringify(params ?? {})}`;

it('knows a home address saved in any language', () => {
  expect(unitName('Heure ', 'fr')).toBe('heure');
  expect(addressLabel(' Home ', showsKeyAndParams)).toBe('v4.homeLabel {}');
  expect(addressLabel('casa', showsKeyAndParams)).toBe('casa');
});

it.each([
  ['2026-05-04T10:30:00Z', '2026-05-04T20:00:00Z', 'booking.responseSoon {"time":"11:30"}'],
  [
    '2026-05-06T10:07:00Z',
    '2026-05-06T20:00:00Z',
    'booking.responseBy {"date":"mer. 6 mai 11:00","delay":"10 heures"}',
  ],
  [
    '2026-05-06T10:00:00Z',
    '2026-05-07T16:00:00Z',
    'booking.responseByFar {"date":"mer. 6 mai 11:00","delay":"30 heures"}',
  ],
])('a request that expires at %s and starts at %s', (expiry, start, expected) => {
  expect(responseByText(showsKeyAndParams, 'fr', expiry, start, '2026-05-04T10:00:00Z')).toBe(
    expected,
  );
});

it.each([
  ['other', 'cancelled', 'Appel manqué', true],
  ['me', 'cancelled', 'Appel annulé', false],
  ['me', undefined, 'Pas de réponse', false],
  ['other', 'declined', 'Appel refusé', false],
  ['other', 'answered', 'Appel · 0 s', false],
] as const)('a call by %s that was %s', (sender_id, call_outcome, label, missedByMe) => {
  expect(callBubble({ sender_id, call_outcome }, 'me')).toMatchObject({ label, missedByMe });
});

it.each([
  ['Appel · 2 min 5 s', undefined, 'Call · 2 min 5 s'],
  ['Appel · 75 s', true, 'Call · 1 min 15 s'],
  ['Appel · 2 min', true, 'Appel · 2 min'], // Somebody's own words.
  ['Appel manqué', undefined, 'Missed call'],
  ['Appel manqué', true, 'No answer'],
  ['Appel annulé', undefined, 'Call cancelled'],
  ['Appel annulé', false, 'Missed call'],
] as const)('the preview of "%s", mine: %s', (body, fromMe, expected) => {
  expect(inboxPreview(body, 'en', fromMe)).toBe(expected);
});

it('writes call lengths and a client’s way in each language', () => {
  expect([callDuration(59.9), callDuration(60, 'ar'), callDuration(-1)]).toEqual([
    '59 s',
    '1 د 0 ث',
    '0 s',
  ]);
  expect(closureText('ar').clientUpdated(2)).toBe('آخر تحديث منذ دقيقتين');
  expect(closureText('de')).toBe(closureText('fr'));
});
