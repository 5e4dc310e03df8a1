import { notificationTarget } from './notificationTarget';

const id = '11111111-2222-4333-8444-555555555555';
const page = (pathname: string, params: object) => ({ kind: 'page', href: { pathname, params } });
const plain = (href: string) => ({ kind: 'page', href });

it.each([
  ['urgent_request', {}, plain('/pro')],
  ['team_assigned', {}, plain('/salon')],
  ['team_absence', {}, plain('/pro')],
  [
    'rebook_reminder',
    {
      professional_service_id: 'offer',
      service_id: 'service',
      team_member_id: 'member',
      address_id: 'home',
      location_mode: 'salon',
    },
    page('/booking/new', {
      offerId: 'offer',
      serviceId: 'service',
      memberId: 'member',
      mode: 'salon',
    }),
  ],
  [
    'rebook_reminder',
    { professional_service_id: 'offer', service_id: 'service', address_id: 'home' },
    page('/booking/new', { offerId: 'offer', serviceId: 'service', addressId: 'home' }),
  ],
  [
    'waitlist_slot_free',
    { offer_id: 'offer', service_id: 'service', day: '2026-05-04' },
    page('/booking/new', { offerId: 'offer', serviceId: 'service', day: '2026-05-04' }),
  ],
  // Without the day it is an ordinary booking's.
  [
    'waitlist_slot_free',
    { offer_id: 'offer', service_id: 'service' },
    page('/booking/[id]', { id }),
  ],
  ['category_open', { category_id: 'c' }, page('/category/[id]', { id: 'c' })],
  ['pro_relance', { professional_id: 'p' }, page('/professional/[id]', { id: 'p' })],
  ['booking_message', {}, page('/booking/messages/[id]', { id })],
  ['call_incoming', {}, page('/call/[id]', { id })],
  ['call_missed', {}, page('/booking/[id]', { id })],
  ['trip_arrived', {}, page('/booking/track/[id]', { id })],
  [
    'client_arrived',
    { client_id: id, salon_id: '../pro' },
    { kind: 'arrival', clientId: id, salonId: null },
  ],
] as const)('%s with %j', (type, data, expected) => {
  expect(notificationTarget({ type, data, booking_id: id }, false)).toEqual(expected);
});

it('shows professionals the bookings they receive, and clients nothing where there is nothing', () => {
  const review = { type: 'review_received', data: {}, booking_id: null } as const;
  expect(notificationTarget(review, false)).toEqual({ kind: 'none' });
  expect(notificationTarget(review, true)).toEqual({ kind: 'professional' });
  const reminder = { type: 'category_open', data: { category_id: 'c' }, booking_id: null } as const;
  expect(notificationTarget(reminder, true)).toMatchObject({ kind: 'page' });
});

it.each([
  ['call_incoming', '/call/[id]'],
  // They went to the professional as somebody's client.
  ['waitlist_slot_free', '/booking/[id]'],
  ['pro_relance', '/booking/[id]'],
] as const)('opens the same for a professional: %s', (type, pathname) => {
  const row = { type, data: {}, booking_id: id };
  expect(notificationTarget(row, true)).toEqual(page(pathname, { id }));
  expect(notificationTarget({ ...row, booking_id: null }, true)).toEqual({ kind: 'none' });
});
