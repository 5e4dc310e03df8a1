import type { Locale } from '@/core/domain/types';

import { csvCell, toCsv } from './csv';
import {
  dhToCents,
  formatChatCardWhen,
  formatDate,
  formatDateTime,
  formatDeadline,
  formatDuration,
  formatMoney,
  formatPercentBps,
  formatShortDate,
  formatTime,
} from './formatting';

const NB = '\u00A0';
const NNB = '\u202F';

it.each<[number, Locale, string]>([
  [15000, 'fr', `150${NB}DH`],
  [1234567, 'fr', `12${NNB}345,67${NB}DH`],
  [1234567, 'ar', `12.345,67${NB}درهم`],
  [1234567, 'en', `12,345.67${NB}DH`],
  [123456, 'es', `1234,56${NB}DH`],
  [150, 'fr', `1,50${NB}DH`],
  [-2500, 'fr', `-25${NB}DH`],
  [-2500, 'ar', `\u200F\u200E-25${NB}درهم`],
  [-0, 'fr', `0${NB}DH`], // A discount worth nothing.
])('%d centimes in %s', (cents, locale, expected) => {
  expect(formatMoney(cents, locale)).toBe(expected);
});

it('rounds dirhams to centimes and writes percentages the French way', () => {
  expect(dhToCents(19.99)).toBe(1999);
  expect([1500, 1250, 12345].map(formatPercentBps)).toEqual([
    `15${NB}%`,
    `12,5${NB}%`,
    `123,45${NB}%`,
  ]);
});

it('shows the wall clock of Casablanca, which leaves summer time for Ramadan', () => {
  const instant = '2025-06-09T08:05:00Z';
  expect(formatDateTime(instant)).toBe('lundi 9 juin · 09:05');
  expect(formatDeadline(new Date(instant))).toBe('lun. 9 juin 09:05');
  expect(formatShortDate(Date.parse(instant), 'en')).toBe('09/06/2025');
  expect(formatChatCardWhen(instant, 'ar')).toBe('الاثنين، 9 يونيو في 09:05');
  expect(formatTime('2025-03-10T08:05:00Z')).toBe('08:05');
  expect(formatTime('2025-06-08T23:00:00Z')).toBe('00:00');
  expect(formatTime(instant, 'ar')).toBe('09:05');
});

it('shows nothing for an instant that cannot be read', () => {
  expect([formatDate(''), formatDateTime('soon'), formatChatCardWhen('', 'ar')]).toEqual([
    '',
    '',
    '',
  ]);
});

it.each([
  [0, '0 min', '0 دقيقة'],
  [60, '1 h', 'ساعة'],
  [61, '1 h 01', 'ساعة ودقيقة'],
  [150, '2 h 30', 'ساعتان و30 دقيقة'],
])('%d minutes', (minutes, french, arabic) => {
  expect(formatDuration(minutes)).toBe(french);
  expect(formatDuration(minutes, 'ar')).toBe(arabic);
});

it('keeps a spreadsheet from running a cell as a formula, or splitting it', () => {
  const cells = [null, '=1+1', -25, 'a;b', 'say "hi"', '\r', { a: 1 }, true];
  expect(cells.map(csvCell)).toEqual([
    '',
    "'=1+1",
    "'-25",
    '"a;b"',
    '"say ""hi"""',
    '"\'\r"',
    '"{""a"":1}"',
    'true',
  ]);
  expect(toCsv([{ a: 1, b: null }])).toBe('a,b\r\n1,');
  expect(toCsv([])).toBe('');
});
