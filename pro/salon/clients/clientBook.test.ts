import type { ProClientRecord, SalonClientRecord } from '@/core/api/records';

import { daysAway } from './daysAway';
import { filterClients } from './filterClients';

const aClient = (id: string, name: string) => ({ id, name }) as ProClientRecord;
const aRecord = (id: string, name: string, client_number: number, tags: string[] = []) =>
  [id, { id, name, client_number, tags } as SalonClientRecord] as const;

const clients = [
  aClient('salma', 'Salma'),
  aClient('helene', 'Hélène'),
  aClient('amina', 'أمينة'),
  aClient('rim', 'Rim 12'),
];
const records = new Map([
  aRecord('salma', 'Salma B.', 112, ['Habituée']),
  aRecord('helene', 'Hélène', 7),
]);

it.each([
  ['  HELENE ', ['helene']],
  ['امينه', ['amina']],
  ['12', ['salma', 'rim']],
  ['salma b 112 habit', ['salma']],
  ['112 salma', []],
  [' …!', ['salma', 'helene', 'amina', 'rim']],
  [`${'a'.repeat(60)}zzz`, []],
])('finds by "%s"', (query, ids) => {
  expect(filterClients(clients, records, query).map(({ id }) => id)).toEqual(ids);
});

const now = Date.parse('2026-05-04T12:00:00Z');
const HOUR = 3_600_000;
const ago = (hours: number) => new Date(now - hours * HOUR).toISOString();

it.each([
  ['45 days ago', { last_visit: ago(45 * 24), next_visit: null }, undefined, 45],
  ['an hour less', { last_visit: ago(45 * 24 - 1), next_visit: null }, undefined, 44],
  ['about to come', { last_visit: ago(9999), next_visit: ago(-5) }, undefined, 0],
  [
    'no visit in the salon’s record',
    { last_visit: ago(9999), next_visit: null },
    { last_visit: null },
    0,
  ],
  [
    'a bare day in the record',
    { last_visit: null, next_visit: null },
    { last_visit: '2026-03-01' },
    64,
  ],
])('counts the days without a visit: %s', (_, client, record, days) => {
  expect(daysAway(client, record, now)).toBe(days);
});
