/*
 * Checks that accents, case and outer separators go, and that names without Latin characters give
 * an empty slug.
 */
import { slugify } from './slugs';

it.each([
  ['  Coiffure & Beauté à Guéliz ', 'coiffure-beaute-a-gueliz'],
  ['!!!', ''],
  ['صالون', ''],
])('makes a slug of "%s"', (name, slug) => {
  expect(slugify(name)).toBe(slug);
});
