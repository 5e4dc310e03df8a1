import type { CashSummary, ProBookingView, ServiceOffer, TeamMember } from '@/core/api/records';
import type { Category, Service } from '@/core/domain/types';

import { dhInputToCents } from './dhInputToCents';
import { hoursValid, looksLikePhone, replyLocked, validEarlierTime } from './inputChecks';
import { revenueByMember, splitDeclared } from './moneyReceived';
import { proServiceOptions } from './proServiceOptions';
import { instantMs, safeFormat } from './safeFormat';
import { serviceInLang } from './serviceInLang';

it.each([
  ['150', 15000],
  ['150,5', 15050],
  ['4.35', 435],
  ['١٥٠', 15000],
  ['۱۵۰٫۵', 15050],
  ['0', 0],
  ['  ', null],
  ['1 500', NaN],
  ['12,345', NaN],
  ['1,5,0', NaN],
  ['150.', NaN],
  ['.5', NaN],
  ['-5', NaN],
  ['150 DH', NaN],
])('reads the amount "%s" as %s centimes', (text, cents) =>
  expect(dhInputToCents(text)).toBe(cents),
);

it.each([
  ['2025-01-14 23:30:00.123456+00', '2025-01-14T23:30:00.123Z'],
  ['2025-01-14 23:30:00+0100', '2025-01-14T22:30:00.000Z'],
  ['2025-01-14T23:30:00Z', '2025-01-14T23:30:00.000Z'],
])('reads the instant "%s"', (text, iso) =>
  expect(new Date(instantMs(text)).toISOString()).toBe(iso),
);

it('shows a dash for what cannot be formatted', () => {
  const iso = { format: (ms: number) => new Date(ms).toISOString() };
  expect(safeFormat(iso, 0)).toBe('1970-01-01T00:00:00.000Z');
  expect([null, '', 'soon', 1e20].map((value) => safeFormat(iso, value))).toEqual(
    Array(4).fill('—'),
  );
});

describe('input checks', () => {
  it('locks a reply after seven days, not at seven', () => {
    const now = Date.parse('2026-05-08T12:00:00Z');
    expect(replyLocked('2026-05-01T12:00:00Z', now)).toBe(false);
    expect(replyLocked('2026-05-01T11:59:59.999Z', now)).toBe(true);
    expect(replyLocked(null, now)).toBe(false);
  });

  it.each([
    ['09:05', true],
    ['12:00', true],
    ['12:01', false],
    ['9:05', false],
    ['24:00', false],
  ])('at 12:00, "%s" is an earlier time: %s', (time, expected) =>
    expect(validEarlierTime(time, '12:00')).toBe(expected),
  );

  it.each([
    ['06 12 34 56 78', true],
    ['12-34-56', true],
    ['Salle 12', false],
    ['12  34 56', false],
  ])('"%s" looks like a phone number: %s', (text, expected) =>
    expect(looksLikePhone(text)).toBe(expected),
  );

  it('wants hours that end after they begin', () => {
    expect(hoursValid([])).toBe(true);
    expect(hoursValid([{ start: '09:00', end: '18:00' }])).toBe(true);
    expect(hoursValid([{ start: '22:00', end: '00:00' }])).toBe(false);
  });
});

describe('money received', () => {
  const aSummary = (fields: Partial<CashSummary> = {}) =>
    ({
      total_cents: 10000,
      count: 2,
      items: [
        { source: 'kavo', id: 'waiting', amount_cents: 4000, voided: false },
        { source: 'kavo', id: 'declared', amount_cents: 6000, voided: false },
      ],
      ...fields,
    }) as CashSummary;

  it('counts cash as received once it is declared', () => {
    expect(splitDeclared(aSummary(), new Set(['waiting']))).toEqual({
      declaredCents: 6000,
      declaredCount: 1,
      pendingCents: 4000,
      pendingCount: 1,
    });
  });

  it('believes the server, also when it says nothing is pending', () => {
    const summary = aSummary({ to_declare_cents: 0, to_declare_count: 0 });
    expect(splitDeclared(summary, new Set(['waiting']))).toMatchObject({ declaredCents: 10000 });
  });

  it('adds up the last 30 days by member, highest first', () => {
    const paid = (memberId: string | null, cents: number, day: string, status = 'settled') =>
      ({
        team_member_id: memberId,
        completed_at: `${day}T12:00:00Z`,
        payment: { amount_cents: cents, status },
      }) as ProBookingView;
    const members = ['Amal', 'Badr', 'Chama'].map((name) => ({ id: name, name }) as TeamMember);
    const bookings = [
      paid('Amal', 100, '2026-05-01'),
      paid('Badr', 200, '2026-05-01'),
      paid('Badr', 300, '2026-05-02'),
      paid('Badr', 900, '2026-05-02', 'on_hold'),
      paid('Chama', 900, '2026-04-03'),
      paid(null, 900, '2026-05-01'),
    ];
    expect(revenueByMember(bookings, members, new Date('2026-05-04T12:00:00Z'))).toEqual([
      { name: 'Badr', count: 2, amount: 500 },
      { name: 'Amal', count: 1, amount: 100 },
    ]);
  });
});

it('names the category of services that share a name', () => {
  const offer = (id: string, isActive = true) =>
    ({ service_id: id, price_cents: 100, is_active: isActive }) as ServiceOffer;
  const service = (id: string, name: string, categoryId: string) =>
    ({ id, name, category_id: categoryId }) as Service;
  const categories = [
    { id: 'women', name: 'Femme' },
    { id: 'men', name: 'Homme' },
  ] as Category[];
  const services = [
    service('a', 'Brushing', 'women'),
    service('b', 'Brushing', 'men'),
    service('c', 'Coupe', 'men'),
    service('d', 'Barbe', 'men'),
  ];
  const offers = [offer('a'), offer('b'), offer('c'), offer('d', false), offer('own service')];
  expect(proServiceOptions(offers, services, categories).map(({ label }) => label)).toEqual([
    'Coupe',
    'Femme — Brushing',
    'Homme — Brushing',
  ]);
});

it('translates a stored service name into Arabic alone', () => {
  const services = [{ name: 'Ménage', translations: { ar: { name: 'تنظيف' } } }];
  expect(serviceInLang('Ménage ', services, 'ar')).toBe('تنظيف');
  expect(serviceInLang('Autre', services, 'ar')).toBe('Autre');
  expect(serviceInLang('Ménage ', services, 'en')).toBe('Ménage ');
});
