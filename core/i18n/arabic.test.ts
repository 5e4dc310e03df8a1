/*
 * Checks the Arabic plural forms, durations and dates against written-out texts, mostly at the
 * numbers where the form changes.
 */
import { arAgo, arDate, arDuration, arNumberWith, arPlural } from './arabic';

// From 3 on, the last two digits decide: 103 counts as 3, 111 as 11. A negative number keeps its
// sign but takes the form of its absolute value.
it.each([
  [0, '0 تقييمات'],
  [1, 'تقييم واحد'],
  [2, 'تقييمان'],
  [3, '3 تقييمات'],
  [10, '10 تقييمات'],
  [11, '11 تقييمًا'],
  [99, '99 تقييمًا'],
  [100, '100 تقييم'], // Round hundreds lose the accusative ending.
  [102, '102 تقييم'],
  [103, '103 تقييمات'],
  [111, '111 تقييمًا'],
  [-3, '-3 تقييمات'],
])('%d reviews', (n, expected) => {
  expect(arPlural(n, 'review')).toBe(expected);
});

it('lets the caller choose the forms', () => {
  expect(arPlural(0, 'service', { zero: 'لا توجد خدمات' })).toBe('لا توجد خدمات');
  expect(arPlural(1, 'review', { short: true })).toBe('تقييم');
  expect(arPlural(2, 'review', { genitive: true })).toBe('تقييمين');
  // Letters as forms show which one was picked.
  const noun = { one: 'a', oneFull: 'b', two: 'c', twoGen: 'd', few: 'e', many: 'f', hundred: 'g' };
  expect([200, 111].map((n) => arPlural(n, noun))).toEqual(['200 g', '111 f']);
  expect(arNumberWith(1, 'مواعيد', 'موعدًا')).toBe('1 موعد');
});

// At 1440 minutes `arAgo` changes to whole days, while `arDuration` keeps counting hours.
it.each([
  [0.4, '0 دقيقة', 'منذ لحظات'],
  [2, 'دقيقتان', 'منذ دقيقتين'],
  [61, 'ساعة ودقيقة', 'منذ ساعة ودقيقة'],
  [150, 'ساعتان و30 دقيقة', 'منذ ساعتين و30 دقيقة'],
  [1439, '23 ساعة و59 دقيقة', 'منذ 23 ساعة و59 دقيقة'],
  [1440, '24 ساعة', 'منذ يوم'],
  [4320, '72 ساعة', 'منذ 3 أيام'],
])('%d minutes', (minutes, duration, ago) => {
  expect(arDuration(minutes)).toBe(duration);
  expect(arAgo(minutes)).toBe(ago);
});

// 23:30 UTC on 31 July is already 1 August in the default zone.
it('names days and months as in Morocco, in the asked zone', () => {
  const instant = '2025-07-31T23:30:00Z';
  expect(arDate(instant, { year: true })).toBe('الجمعة، 1 غشت 2025');
  expect(arDate(instant, { timeZone: 'UTC', weekday: false })).toBe('31 يوليوز');
});
