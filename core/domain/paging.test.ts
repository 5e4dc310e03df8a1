/*
 * Checks how page requests are brought into range and how search texts are cleaned.
 */
import { pageBounds, searchTerm, toPage } from './paging';

// Fractions are rounded down, sizes kept between 1 and 100, and NaN gives the first page.
it.each([
  [{}, { page: 1, pageSize: 50, from: 0, to: 49 }],
  [
    { page: 3, pageSize: 20 },
    { page: 3, pageSize: 20, from: 40, to: 59 },
  ],
  [
    { page: 2.9, pageSize: 500 },
    { page: 2, pageSize: 100, from: 100, to: 199 },
  ],
  [
    { page: NaN, pageSize: 0 },
    { page: 1, pageSize: 1, from: 0, to: 0 },
  ],
])('the page %o has the rows %o', (request, bounds) => {
  expect(pageBounds(request)).toEqual(bounds);
});

it('counts pages, at least one', () => {
  // 101 rows at 50 a page need a third page for the last one.
  expect([toPage([], 0, 1, 50).pages, toPage([], 101, 1, 50).pages]).toEqual([1, 3]);
});

it('takes out of a search what the backend would read as a filter', () => {
  expect(searchTerm('  a,b  (c)%')).toBe('a b c');
  expect(searchTerm('x'.repeat(100))).toHaveLength(80);
  expect(searchTerm()).toBe('');
});
