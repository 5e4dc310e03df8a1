import { sortListing } from './sortListing';

const pro = (name: string, price: number, rating_avg: number, rating_count: number) => ({
  name,
  min_price_cents: price * 100,
  rating_avg,
  rating_count,
});
const rows = [
  pro('many reviews', 90, 4.5, 40),
  pro('cheap', 80, 4.5, 12),
  pro('as cheap', 80, 1, 3),
  pro('new', 100, 0, 0),
];

it.each([
  ['best', 'many reviews, cheap, as cheap, new'],
  ['price', 'cheap, as cheap, many reviews, new'],
  ['rating', 'many reviews, cheap, as cheap, new'],
] as const)('%s', (sort, names) => {
  const sorted = sortListing(sort === 'rating' ? [...rows].reverse() : rows, sort);
  expect(sorted.map(({ name }) => name).join(', ')).toBe(names);
});
