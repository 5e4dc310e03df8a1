import { seenChunks } from './seenChunks';

it.each([
  ['at its top', -800, 1600, { from: 0, to: 2, above: 0, below: 8000 }],
  ['in its middle', 3000, 5400, { from: 3, to: 6, above: 3000, below: 4000 }],
  ['far below it', 20_000, 22_400, { from: 9, to: 10, above: 9000, below: 0 }],
  ['far above it', -9000, -6600, { from: 0, to: 1, above: 0, below: 9000 }],
])('draws what is near a window %s', (_, top, bottom, seen) => {
  const heights = new Map([
    [0, 1000],
    [1, 1000],
  ]);
  expect(seenChunks(heights, 10, { top, bottom })).toEqual(seen);
});

it('takes less room for a last piece that is not full', () => {
  const seen = seenChunks(new Map([[0, 1000]]), 3.5, { top: 0, bottom: 500 });
  expect(seen).toMatchObject({ to: 1, below: 2500 });
});

it('keeps the room that a piece took', () => {
  const heights = new Map([
    [0, 500],
    [1, 1500],
  ]);
  expect(seenChunks(heights, 3, { top: 1900, bottom: 2500 })).toMatchObject({
    from: 1,
    above: 500,
  });
});
