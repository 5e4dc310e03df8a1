/*
 * Checks how call lengths and appointment times are written.
 */
import { appointmentTime, runningTime, totalTime } from './callClock';

// 3725 is 3600 + 120 + 5, so one hour, two minutes and five seconds.
it.each([
  [0, '00:00', '0:00'],
  [65, '01:05', '1:05'],
  [3725, '1:02:05', '1:02:05'],
])('%i seconds read %s, and %s in the end', (seconds, running, total) => {
  expect([runningTime(seconds), totalTime(seconds)]).toEqual([running, total]);
});

// 13:30 UTC is 14:30 there. The Arabic pattern allows no digits before the time.
it('names the appointment’s day and time in Marrakech', () => {
  const start = '2026-07-06T13:30:00Z';
  expect(appointmentTime(start, 'fr')).toBe('Lundi 14:30');
  expect(appointmentTime(start, 'ar')).toMatch(/^[^0-9]+ 14:30$/);
  expect(appointmentTime(null, 'fr')).toBe('');
});
