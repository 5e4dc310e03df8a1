import { lastMessageTime } from './lastMessageTime';

it.each([
  ['2026-05-04T23:05:00Z', /^00:05$/],
  ['2026-05-04T22:59:00Z', /^Hier \u200E23:59\u200E$/],
  ['2026-05-03T22:59:00Z', /^3 mai.* 23:59$/],
])('%s, read at ten past midnight', (iso, expected) => {
  expect(lastMessageTime(iso, Date.parse('2026-05-04T23:10:00Z'), 'fr')).toMatch(expected);
});
