import { dateFormatter } from '@/core/domain/formatters';

// Spain's own short time has one digit, as every Spanish hour has on Android.
it.each([
  [8, '08:05'],
  [18, '18:05'],
])('writes the hour %i with two digits', (hour, expected) => {
  const format = dateFormatter('es-ES', { timeStyle: 'short', timeZone: 'UTC' });
  expect(format.format(Date.UTC(2025, 0, 5, hour, 5))).toBe(expected);
});
