import type { BookingCall } from '@/core/api/records';

import { declineCall } from './declineCall';
import { ringingAfter } from './ringingCall';

const created_at = '2026-05-04T10:00:00.000Z';
const row = (change: Partial<BookingCall> = {}) => ({
  id: 'one',
  booking_id: 'booking',
  status: 'ringing' as const,
  created_at,
  ...change,
});
const after = (seconds: number) => new Date(Date.parse(created_at) + seconds * 1000).toISOString();
/** The phone's clock may say anything. */
const NOW = 5000;
const held = { id: 'one', bookingId: 'booking', endsAt: NOW + 45_000 };

it.each([
  ['a call that starts', null, row(), 0, held],
  ['one that has rung for 44 s', null, row(), 44, { ...held, endsAt: NOW + 1000 }],
  ['one that has rung too long', null, row(), 45, null],
  ['its answer elsewhere', held, row({ status: 'active' }), 5, null],
  ['the end of another call', held, row({ id: 'two', status: 'missed' }), 5, held],
  ['a newer call', held, row({ id: 'two' }), 0, { ...held, id: 'two' }],
  ['a removed row', held, {}, 5, held],
])('%s', (_what, current, change, age, expected) => {
  expect(ringingAfter(current, change, after(age), NOW)).toEqual(expected);
});

it('declines only a call that still rings', async () => {
  const tell = jest.fn(async () => {});
  const context = (status: string) => async () => ({ call: { id: 'one', status } }) as never;
  await declineCall('booking', { context: context('active'), tell });
  expect(tell).not.toHaveBeenCalled();
  await declineCall('booking', { context: context('ringing'), tell });
  expect(tell).toHaveBeenCalledWith('one', 'decline');
});
