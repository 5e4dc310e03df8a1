import { chatRules } from './chatRules';
import { safetyState } from './useSafetyBanner';

it.each([
  ['pending', 'none', 'isOpen canSendMedia isPending'],
  ['accepted', 'none', 'isOpen canCall canShareLocation canSendMedia'],
  ['completed', 'none', 'isOpen'],
  ['disputed', 'none', 'isOpen'],
  ['rejected', 'none', ''],
  ['unconfirmed', 'none', ''],
  ['accepted', 'blocked', ''],
  ['pending', 'blocked_by_me', ''],
] as const)('%s, block: %s', (status, block, expected) => {
  const allowed = Object.entries(chatRules(status, block)).flatMap(([name, is]) =>
    is ? name : [],
  );
  expect(allowed.join(' ')).toBe(expected);
});

it.each([
  [null, 'open'],
  ['closed', 'closed'],
  ['1001', 'forced'],
  ['1000', 'open'],
  ['soon', 'open'],
])('the safety reminder stored as %s is %s', (stored, expected) => {
  expect(safetyState(stored, 1000)).toBe(expected);
});
