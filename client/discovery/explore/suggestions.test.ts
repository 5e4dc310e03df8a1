import { buildCatalog } from '@/core/demo/seed/catalogue';

import { suggestCategories, suggestServices } from './suggestions';

const { categories, services } = buildCatalog();
const categoryById = new Map(categories.map((category) => [category.id, category]));
const namesOf = (rows: { name: string }[]) => rows.map(({ name }) => name);

it('suggests categories by the first word typed', () => {
  const found = suggestCategories(categories, 'PLÔ fuite');
  expect(found.map(({ slug }) => slug)).toEqual(['plomberie']);
});

it('offers something when only signs were typed, but no service', () => {
  expect(suggestCategories(categories, '--')).toEqual(categories.slice(0, 3));
  expect(suggestServices(services, categoryById, '--')).toEqual([]);
});

it('puts services named like the text before those that only mention it', () => {
  const service = (name: string) => ({
    ...services[0]!,
    name,
    short_description: 'Robinet',
    translations: {},
  });
  const rows = ['Fuite d’eau', 'Un robinet neuf', 'Robinet qui fuit'].map(service);
  expect(namesOf(suggestServices(rows, categoryById, 'robi'))).toEqual([
    'Robinet qui fuit',
    'Un robinet neuf',
    'Fuite d’eau',
  ]);
});
