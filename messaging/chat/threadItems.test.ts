import type { BookingMessage } from '@/core/api/records';

import { threadItems, type ThreadItem } from './threadItems';
import { threadRows } from './threadRows';

const ZONE = 'Africa/Casablanca';
const NOW = '2026-05-05T09:00:00Z';

/** "me 10:04:10", "peer 10:04:10 read" or "me 10:04:10 call", on today's date in Casablanca. */
function aMessage(text: string, index: number): BookingMessage {
  const [who, time = '', extra] = text.split(' ');
  const instant = time.includes('T') ? time : `2026-05-05T${time}+01:00`;
  return {
    id: String(index),
    sender_role: who === 'me' ? 'customer' : 'professional',
    created_at: instant,
    read_at: extra === 'read' ? NOW : null,
    ...(extra === 'call' && { kind: 'call' }),
  } as BookingMessage;
}

const itemsOf = (...texts: string[]) => threadItems(texts.map(aMessage), 'customer', ZONE, NOW);
const marks = ({ showTime, status }: ThreadItem) => (showTime ? 'time' : '') + (status ?? '');

it.each([
  ['one minute, one sender', ['me 09:04:10', 'me 09:04:50'], ['', 'timesent']],
  ['the next minute', ['me 09:04:59', 'me 09:05:00'], ['time', 'timesent']],
  ['both senders', ['me 09:04:10', 'peer 09:04:50'], ['timesent', 'time']],
  [
    'a call between',
    ['me 09:04:10', 'me 09:04:20 call', 'me 09:04:30'],
    ['time', 'time', 'timesent'],
  ],
  ['a call last', ['me 09:04:10 read', 'me 09:04:20 call'], ['timeseen', 'time']],
])('marks messages: %s', (_, texts, expected) => {
  expect(itemsOf(...texts).map(marks)).toEqual(expected);
});

it('starts a day at midnight in Marrakech', () => {
  const days = itemsOf(
    'me 2026-05-03T12:00:00Z',
    'me 2026-05-04T22:59:00Z',
    'me 2026-05-04T23:01:00Z',
    'me 2026-05-05T08:00:00Z',
  ).map(({ day }) => day?.kind);
  expect(days).toEqual(['date', 'yesterday', 'today', undefined]);
});

it('keeps an unsent text where it was written', () => {
  const text = (id: string, after: string | null) => ({ id, body: id, after });
  const items = itemsOf('me 09:00:00', 'peer 09:05:00');
  const unsent = [text('first', null), text('between', '0'), text('lost', 'not loaded')];
  expect(threadRows(items, unsent, true).map(({ key }) => key)).toEqual([
    'typing',
    '1',
    'outgoing-between',
    '0',
    'outgoing-lost',
    'outgoing-first',
  ]);
});
