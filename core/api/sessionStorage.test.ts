import { stored } from '@/platform/secureStorage.fixture';

import { sessionStorage } from './sessionStorage';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.fixture'));

beforeEach(() => stored.clear());

it.each([
  [1800, ['1', 1800]],
  [1801, ['2', 1800, 1]],
])('keeps %i characters in pieces that a secure store accepts', async (length, kept) => {
  const value = 'é'.repeat(length);
  await sessionStorage.setItem('a key', value);
  const [count, ...pieces] = ['n', '0', '1'].flatMap((end) => stored.get(`a_key.${end}`) ?? []);
  expect([count, ...pieces.map((piece) => piece.length)]).toEqual(kept);
  expect(await sessionStorage.getItem('a key')).toBe(value);
});

it('keeps an emoji in one piece', async () => {
  const value = `${'a'.repeat(1799)}😀b`;
  await sessionStorage.setItem('k', value);
  expect([stored.get('k.0')?.length, stored.get('k.1')]).toEqual([1799, '😀b']);
  expect(await sessionStorage.getItem('k')).toBe(value);
});

it('never mixes two values, whatever overlaps', async () => {
  const [long, short] = ['a'.repeat(5000), 'b'.repeat(2000)];
  const writes = [sessionStorage.setItem('k', long), sessionStorage.setItem('k', short)];
  const seen = sessionStorage.getItem('k');
  const removal = sessionStorage.removeItem('k');
  await Promise.all([...writes, removal]);
  expect([await seen, stored.size]).toEqual([short, 0]);
});

it.each([
  ['a value that lacks a piece', () => stored.delete('k.1')],
  ['a spoilt number of pieces', () => stored.set('k.n', '99999999999')],
])('reads %s as absent, and writes over it', async (_case, spoil) => {
  await sessionStorage.setItem('k', 'a'.repeat(2000));
  spoil();
  expect(await sessionStorage.getItem('k')).toBeNull();
  await sessionStorage.setItem('k', 'b');
  expect(await sessionStorage.getItem('k')).toBe('b');
});

it('replaces what fits one piece at a stroke, since other tabs of a browser may read it', async () => {
  await sessionStorage.setItem('k', 'old');
  const removal = jest.spyOn(stored, 'delete');
  await sessionStorage.setItem('k', 'new');
  expect([await sessionStorage.getItem('k'), removal.mock.calls]).toEqual(['new', []]);
});
