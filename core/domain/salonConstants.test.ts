import { ARRIVAL_TOKEN, clientInitials, DEVICE_ID } from './salonConstants';

it.each([
  ['  salma   el  idrissi ', 'SE'],
  ['émile', 'É'],
  ['  ', ''],
])('the initials of "%s" are "%s"', (name, initials) => {
  expect(clientInitials(name)).toBe(initials);
});

const hex = '0123456789abcdef0123456789abcdef';

it.each([
  [ARRIVAL_TOKEN, hex.slice(0, 24), true],
  [ARRIVAL_TOKEN, hex.slice(0, 23), false],
  [ARRIVAL_TOKEN, hex.slice(0, 25), false],
  [ARRIVAL_TOKEN, hex.slice(0, 24).toUpperCase(), false],
  [DEVICE_ID, hex.toUpperCase(), true],
  [DEVICE_ID, '01234567-89ab-cdef-0123-456789abcdef', true],
  [DEVICE_ID, '0123-456789ab-cdef-0123-456789abcdef', false],
])('%s on %s: %s', (pattern, text, accepted) => {
  expect(pattern.test(text)).toBe(accepted);
});
