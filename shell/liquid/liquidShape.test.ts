import { circle, dripLength, liquidFrame } from './liquidShape';

const WIDTH = 390;
const HEIGHT = 844;
const frame = (fill: number, drain = 0) => liquidFrame(WIDTH, HEIGHT, fill, drain);
const points = (path: string) =>
  [...path.matchAll(/(-?\d+\.\d),(-?\d+\.\d)/g)].map(([, x, y]) => [Number(x), Number(y)] as const);

it.each([
  ['before the fill', 0, 0],
  ['after the drain', 1, 1],
])('is empty %s', (_, fill, drain) => {
  expect(Object.values(frame(fill, drain)).join('')).toBe('');
});

it('covers the whole screen between the two', () => {
  const band = points(frame(1).body.split(' Z')[0] ?? '');
  const [top, front] = [band.slice(0, 65), band.slice(65)];
  expect(top.every(([, y]) => y === -70)).toBe(true);
  expect([front[0]?.[0], front.at(-1)?.[0]]).toEqual([WIDTH, 0]);
  expect(Math.min(...front.map(([, y]) => y))).toBeGreaterThanOrEqual(HEIGHT + 5);
});

it.each([
  [0.1, 0.1, 0.9, 0],
  [1, 0.04, 1.15, 189.75],
])('at a fill of %f, a drip that starts at %f has its length', (fill, delay, speed, length) => {
  expect(dripLength(fill, delay, speed)).toBeCloseTo(length);
});

it('writes the flags of an arc as bare digits, which strict readers ask for', () => {
  expect(circle(10, 20, 8, 1.25)).toBe(
    'M2.0,20.0 A8.0,10.0 0 1 1 18.0,20.0 A8.0,10.0 0 1 1 2.0,20.0 Z',
  );
});

it('draws nothing but numbers that a path may hold, at every moment', () => {
  for (let step = 1; step < 100; step++) {
    const paths = [frame(step / 100), frame(1, step / 100)].flatMap(Object.values).join(' ');
    expect(paths.replace(/[MLQ]?-?\d+\.\d,-?\d+\.\d|A\d+\.\d,\d+\.\d 0 1 1|Z| /g, '')).toBe('');
  }
});
