import { digitsOnly } from './digitsOnly';

it.each([
  ['80 DH', '80'],
  ['80,50', '80'],
  ['80.5 DH', '80'],
  ['1.500', '1500'],
  ['1 500,00', '1500'],
])('takes %j as %s whole dirhams', (pasted, expected) => expect(digitsOnly(pasted)).toBe(expected));
