import { demoId, setUuidGenerator, uuid } from './ids';
import { pageBounds, searchTerm, toPage } from './paging';

const VERSION_4 = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

it('makes version 4 identifiers on every platform, unless told otherwise', () => {
  const original = Object.getOwnPropertyDescriptor(globalThis, 'crypto');
  try {
    for (const crypto of [globalThis.crypto, undefined]) {
      Object.defineProperty(globalThis, 'crypto', { value: crypto, configurable: true });
      expect(uuid()).toMatch(VERSION_4);
      expect(uuid()).not.toBe(uuid());
    }
  } finally {
    if (original) Object.defineProperty(globalThis, 'crypto', original);
  }

  setUuidGenerator(() => 'fixed');
  expect(uuid()).toBe('fixed');
  setUuidGenerator(null);
  expect(uuid()).toMatch(VERSION_4);
});

it('gives a seed the same identifier for ever, since stored links hold them', () => {
  expect(demoId('abc')).toBe('1a47e90b-251e-461c-8528-abe99a712602');
  expect(demoId('')).toBe('811c9dc5-1f2b-4474-8d72-6ea75bbaf0d6');
});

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
  expect([toPage([], 0, 1, 50).pages, toPage([], 101, 1, 50).pages]).toEqual([1, 3]);
});

it('takes out of a search what the backend would read as a filter', () => {
  expect(searchTerm('  a,b  (c)%')).toBe('a b c');
  expect(searchTerm('x'.repeat(100))).toHaveLength(80);
  expect(searchTerm()).toBe('');
});
