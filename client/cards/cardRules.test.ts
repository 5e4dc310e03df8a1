import { DAY_MS } from '@/core/domain/instants';

import { shouldProposeAccount, type PromptState } from './accountPromptRule';
import { readBirthday } from './birthday';
import { readCardLink } from './cardLink';
import { cardProgress } from './cardProgress';

const token = '0123456789abcdef01234567';

it.each([
  [{ c: token.toUpperCase() }, { code: token }],
  [{ c: `${token}8` }, null],
  [{ c: [token, token] }, null],
  [{ slug: 'Salon-Rose', token }, { wallet: { slug: 'Salon-Rose', token } }],
  [{ slug: 'a'.repeat(81), token }, null],
  [{ slug: 'salon_rose', token }, null],
  [{ slug: 'salon', token: token.toUpperCase(), c: token }, { code: token }],
  [{ slug: 'salon', token, c: 'f'.repeat(24) }, { wallet: { slug: 'salon', token } }],
])('reads the link %j', (given, link) => expect(readCardLink(given)).toEqual(link));

it.each([
  [7, 5, 2, false],
  [10, 5, 5, true],
  [12, 5, 5, true],
  [3, 5, 0, false],
])('shows %i visits, %i of them spent, as %i of 5', (visits, redeemed, inCycle, ready) =>
  expect(cardProgress({ enabled: true, reward: '', target: 5, visits, redeemed })).toEqual({
    ...{ inCycle, target: 5, ready },
  }),
);

const NOW = 100 * DAY_MS;
const asked = (fields: Partial<PromptState>) =>
  shouldProposeAccount({
    ...{ anonymous: true, visits: 2, rewardReady: false, dismissedAt: null, now: NOW },
    ...fields,
  });

it.each([
  [{}, true],
  [{ anonymous: false }, false],
  [{ visits: 1 }, false],
  [{ visits: 0, rewardReady: true }, true],
  [{ dismissedAt: NOW - 30 * DAY_MS + 1 }, false],
  [{ dismissedAt: NOW - 30 * DAY_MS }, true],
])('invites a guest with %j to register: %s', (state, isDue) => expect(asked(state)).toBe(isDue));

it.each([
  ['', { month: null, day: null }],
  ['02-31', { month: 2, day: 31 }],
  ['13-40', undefined],
  ['2-3', undefined],
  ['-5', undefined],
  ['11-00', undefined],
])('reads the birthday “%s”', (typed, birthday) => expect(readBirthday(typed)).toEqual(birthday));
