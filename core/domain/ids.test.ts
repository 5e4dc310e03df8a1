/*
 * Checks that random identifiers keep the version 4 form with and without a platform `crypto`,
 * that an installed generator takes over until null removes it, and that seeded identifiers never
 * change.
 */
import { demoId, setUuidGenerator, uuid } from './ids';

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
    // Restored even when an expectation fails, so that no later test runs without `crypto`.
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
