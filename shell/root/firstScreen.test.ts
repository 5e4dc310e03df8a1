import { firstScreen } from './firstScreen';
import { freshReturnSpace } from './langReturn';

const now = 1_000_000;

it.each([
  [`client:${now - 59_999}`, 'client'],
  [`client:${now - 60_000}`, null],
  [`pro:${now}`, 'pro'],
  [`${now}`, 'pro'],
  [`pro:${now + 1}`, null],
  [`admin:${now}`, null],
  [`${now} `, null],
  [null, null],
])('a language was chosen in %j: back to %s', (value, space) => {
  expect(freshReturnSpace(value, now)).toBe(space);
});

const proAccountPage = { pathname: '/pro', params: { tab: 'compte' } };

it.each([
  [null, {}, '/welcome'],
  [null, { welcomeSeen: '1' }, '/(tabs)'],
  [null, { langReturn: 'client' }, '/(tabs)/compte'],
  ['customer', { space: 'pro' }, '/(tabs)'],
  ['professional', { space: 'client' }, '/(tabs)'],
  ['professional', { space: 'pro' }, '/pro'],
  ['professional', { space: 'pro', langReturn: 'pro' }, proAccountPage],
] as const)('%s with %j starts on %j', (role, memory, screen) => {
  const nothing = { space: null, welcomeSeen: null, langReturn: null };
  expect(firstScreen(role, { ...nothing, ...memory })).toEqual(screen);
});
