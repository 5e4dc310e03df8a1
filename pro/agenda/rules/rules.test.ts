import type { AgendaBlock, ProBookingView } from '@/core/api/records';

import {
  ACTIVE,
  addTimeOk,
  blockActions,
  bookingActions,
  dayBounds,
  freeGaps,
  itemsOf,
  nextQuarter,
  proposeOk,
  timesScrollX,
  withoutNextRow,
  type DayRow,
} from '.';

// Marrakech is one hour ahead of UTC on these days.
const at = (clock: string, day = '2026-05-04') => Date.parse(`${day}T${clock}:00+01:00`);
const iso = (clock: string, day?: string) => new Date(at(clock, day)).toISOString();

const aBooking = (fields: Partial<ProBookingView>) =>
  ({
    id: 'booking',
    status: 'accepted',
    expires_at: iso('08:00'),
    scheduled_start: iso('10:00'),
    scheduled_end: iso('11:00'),
    ...fields,
  }) as ProBookingView;

const aBlock = (fields: Partial<AgendaBlock> = {}) =>
  ({
    id: 'block',
    kind: 'appointment',
    starts_at: iso('10:00'),
    ends_at: iso('11:00'),
    ...fields,
  }) as AgendaBlock;

it('has shorter and longer days when the clocks change', () => {
  const hours = (day: string) => {
    const [start, end] = dayBounds(day);
    return (end - start) / 3_600_000;
  };
  expect(['2026-02-14', '2026-02-15', '2026-03-22'].map(hours)).toEqual([24, 25, 23]);
});

describe('itemsOf', () => {
  const keys = (...given: Parameters<typeof itemsOf>) => itemsOf(...given).map(({ key }) => key);

  it('lists an entry that crosses midnight under both days, and not one that ends there', () => {
    const late = aBooking({
      scheduled_start: iso('23:00'),
      scheduled_end: iso('01:00', '2026-05-05'),
    });
    const untilMidnight = aBlock({ starts_at: iso('22:00'), ends_at: iso('00:00', '2026-05-05') });
    expect(keys('2026-05-04', [late], [untilMidnight])).toEqual(['block', 'booking']);
    expect(keys('2026-05-05', [late], [untilMidnight])).toEqual(['booking']);
  });

  it('leaves out a request whose deadline has passed, and a finished job where time counts', () => {
    const now = at('08:00');
    const expired = aBooking({ id: 'expired', status: 'pending' });
    const done = aBooking({ id: 'done', status: 'completed' });
    expect(keys('2026-05-04', [expired, done], [aBlock()], undefined, now)).toEqual([
      'done',
      'block',
    ]);
    expect(keys('2026-05-04', [expired, done], [aBlock()], ACTIVE, now)).toEqual(['block']);
  });
});

it.each([
  ['08:10, nothing planned', [[540, 1080]], [], 490, [540]],
  ['10:01', [[540, 1080]], [], 601, [630]],
  ['10:30 itself', [[540, 1080]], [], 630, [630]],
  ['too late', [[540, 1440]], [], 1411, []],
  ['one appointment', [[540, 1080]], [[600, 660]], 0, [540, 660]],
  ['20 minutes before it', [[540, 1080]], [[560, 620]], 0, [620]],
  ['20 minutes after it', [[540, 1080]], [[540, 1060]], 0, []],
  [
    'over the lunch break',
    [
      [540, 720],
      [840, 1080],
    ],
    [[700, 900]],
    0,
    [540, 900],
  ],
  [
    'overlapping ones',
    [[540, 1080]],
    [
      [630, 690],
      [600, 660],
    ],
    0,
    [540, 690],
  ],
] as [string, [number, number][], [number, number][], number, number[]][])(
  'finds the free times: %s',
  (_, windows, busy, now, expected) => expect(freeGaps(windows, busy, now)).toEqual(expected),
);

it.each([
  ['00:00', '00:15'],
  ['09:59', '10:00'],
  ['10:00', '10:15'],
  ['23:44', '23:45'],
  ['23:59', '23:45'],
])('at %s the next quarter is %s', (now, expected) => expect(nextQuarter(at(now))).toBe(expected));

it('takes an entry until it has ended', () => {
  const isOk = (now: string) => addTimeOk('2026-05-04', '09:00', 60, at(now));
  expect([isOk('09:59'), isOk('10:00')]).toEqual([true, false]);
});

it.each([
  ['2026-05-05', '00:00', true],
  ['2026-05-04', '23:45', false],
  ['2026-05-03', '23:45', false],
  ['2026-05-05', '10:05', false],
  ['2026-5-5', '10:00', false],
])('at 23:50 on 4 May, proposes %s at %s: %s', (day, time, expected) =>
  expect(proposeOk(day, time, '2026-05-04', at('23:50'))).toBe(expected),
);

describe('blockActions', () => {
  const sale = { block_id: 'block', sale_id: 'sale', amount_cents: 100, method: 'cash' as const };
  const none = { ok: true, list: [] };
  it.each([
    ['begun', {}, '10:00', none, true, true],
    ['still ahead', {}, '09:59', none, false, false],
    ['sales not read yet', {}, '10:00', undefined, false, true],
    ['sales unreadable', {}, '10:00', { ok: false, list: [] }, false, true],
    ['marked absent', { no_show_at: iso('10:05') }, '10:10', none, false, true],
    ['paid', {}, '10:00', { ok: true, list: [sale] }, false, false],
    ['blocked time', { kind: 'block' as const }, '10:00', none, false, false],
  ])('%s', (_, fields, now, sales, payable, canNoShow) => {
    const actions = blockActions(aBlock(fields), at('10:00'), at(now), sales);
    expect(actions).toMatchObject({ payable, canNoShow });
  });
});

it('offers nothing for a request whose deadline has passed', () => {
  const request = aBooking({ status: 'pending' });
  expect(bookingActions(request, at('07:59'))).toEqual({
    status: 'pending',
    assign: true,
    propose: true,
  });
  expect(bookingActions(request, at('08:00'))).toEqual({
    status: 'expired',
    assign: false,
    propose: false,
  });
});

it('drops the next appointment only where it opens what is left of the day', () => {
  const [item] = itemsOf('2026-05-04', [aBooking({})], []);
  const free: DayRow = { key: 'free-540', at: 540, item: null };
  const next: DayRow = { key: 'booking', at: 600, item: item ?? null };
  expect(withoutNextRow([next, free], 'booking', at('09:00'))).toEqual([free]);
  expect(withoutNextRow([free, next], 'booking', at('09:00'))).toEqual([free, next]);
  expect(withoutNextRow([next, free], null, at('09:00'))).toEqual([next, free]);
});

it.each([
  [40, false, 2940],
  [40, true, 3996],
  [0, false, 0],
  [0, true, 6936],
])('scrolls to time %s, right to left %s: %s', (index, rtl, expected) =>
  expect(timesScrollX(index, 76, 100, rtl, 7296, 360)).toBe(expected),
);
