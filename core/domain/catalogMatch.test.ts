/*
 * Pins down `score` by exact numbers and `matchCatalogService` by its best match for names in
 * several languages.
 */
import { matchCatalogService, score } from '@/core/domain/catalogMatch';

const category = { id: 'hair', name: 'Coiffure', translations: {} };
const aService = (id: string, name: string, more = {}) => ({
  id,
  name,
  category_id: 'hair',
  translations: {},
  ...more,
});

it('rewards words that match and names that are covered', () => {
  const words = { strong: ['brushing'], weak: ['coiffure', 'cheveux'] };
  // "brushing" earns 1, "cheveux" 0.4 and "longs" nothing: 0.7 × 1.4 / 3 is 0.3267, and the one
  // strong word being covered adds 0.3.
  expect(score(['brushing', 'cheveux', 'longs'], words)).toBeCloseTo(0.6267, 4);
  expect(score([], words)).toBe(0);
  expect(score(['brushing'], { strong: [], weak: [] })).toBe(0);
});

it.each([
  ['Haircut women', 'cut'],
  ['Coup femmes', 'cut'],
  ['التسريح', 'blowdry'],
  ['Pedicura', 'feet'],
  ['de la 12 x', undefined],
  ['Plomberie', undefined],
])('takes "%s" for %s', (name, expected) => {
  // "own" bears the very name looked for and would win if owned services took part. "cut again"
  // ties with "cut", so the order of the list decides.
  const services = [
    aService('own', name, { owner_professional_id: 'pro' }),
    aService('cut', 'Coupe femme'),
    aService('cut again', 'Coupe femme'),
    aService('blowdry', 'Brushing', { translations: { ar: { name: 'براشينغ' } } }),
    aService('feet', 'Pédicure'),
  ];
  expect(matchCatalogService(name, services, [category])[0]?.serviceId).toBe(expected);
});
