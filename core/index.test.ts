import * as library from './index';

it('loads without a cycle, which would leave constants undefined', () => {
  const missing = Object.entries(library).filter(([, value]) => value === undefined);
  expect(missing).toEqual([]);
  expect(library.brand.name).toBe('Kavo');
});
