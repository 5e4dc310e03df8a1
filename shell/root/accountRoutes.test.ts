import { processorMs } from '@/tests/support/processorMs';

import { returnHref, routeNeedsAccount } from './accountRoutes';
import { signInMove } from './signInMove';

it.each([
  [[], false],
  [['(tabs)', 'bookings'], false],
  [['booking', 'new'], false],
  [['booking', '[id]'], true],
  [['booking'], true],
  [['pro'], true],
  [['pro-espace', 'agenda'], false],
])('%j needs an account: %s', (segments, needed) => {
  expect(routeNeedsAccount(segments)).toBe(needed);
});

it.each([
  ['/booking/42', { id: '42', q: 'x y' }, '/booking/42?q=x%20y'],
  ['/booking/a%20b', { id: 'a b' }, '/booking/a%20b'],
  ['/booking/[id]', { id: '42' }, '/booking/[id]'],
  ['/salon', { code: 'salon', empty: '' }, '/salon'],
  ['/cartes-client', { ajoutee: '1', name: ['a', 'b'] }, '/cartes-client?ajoutee=1&name=a&name=b'],
  ['/100%', { missing: undefined }, '/100%'],
  ['/reset-password', {}, '/reset-password'],
  ['/sign-up', {}, null],
  ['/forgot-password', {}, null],
  ['/welcome', {}, null],
])('comes back to %s with %j as %s', (path, params, href) => {
  expect(returnHref(path, params)).toBe(href);
});

it('reads an address of brackets in one pass', async () => {
  const path = `/${'['.repeat(100_000)}`;
  expect(await processorMs(() => expect(returnHref(path, {})).toBe(path))).toBeLessThan(500);
});

it.each([
  [['pro'], null, 'signIn'],
  [['booking', 'new'], null, 'stay'],
  [['(auth)', 'sign-in'], null, 'stay'],
  [['(auth)', 'sign-in'], 'active', 'moveOn'],
  [['(auth)', 'sign-in'], 'suspended', 'stay'],
  // A signed-in user may still ask for a new password.
  [['(auth)', 'forgot-password'], 'active', 'stay'],
  [['welcome'], 'suspended', 'moveOn'],
  [[], 'active', 'stay'],
  [['pro'], 'active', 'stay'],
] as const)('on %j, with an account that is %s: %s', (segments, status, move) => {
  expect(signInMove(segments, status)).toBe(move);
});
