// Whoever imports the library while it loads gets this in its place.
jest.mock('./index', () => {
  throw new Error('A module that core/index.ts exposes imports it: import the module itself');
});

it('loads without a cycle, which would leave constants undefined', () => {
  const library = jest.requireActual<typeof import('./index')>('./index');
  expect(library.brand.name).toBe('Kavo');
});
