import { catalogServiceName } from './catalogServiceName';
import { ReferenceCatalog } from './ReferenceCatalog';

const { zones, categories } = ReferenceCatalog;
const services = categories.flatMap((category) => category.services);
const slugs = (entries: readonly { slug: string }[]) => entries.map(({ slug }) => slug);

it('holds the whole catalogue, each entry once', () => {
  expect(zones).toHaveLength(10);
  expect(categories.map((category) => category.services.length)).toEqual([
    3, 5, 5, 8, 10, 6, 4, 5, 5, 7,
  ]);
  for (const entries of [zones, categories, services]) {
    expect(new Set(slugs(entries)).size).toBe(entries.length);
  }
  expect(services.filter((service) => service.is_popular)).toHaveLength(12);
  expect(services.filter((service) => service.travel_fee_dh === 20)).toHaveLength(13);
  expect(services.filter((service) => service.reference_price_dh === undefined)).toHaveLength(13);
});

// Two kinds stand apart: ranges that no survey backs, and one wider than the rule.
const surveyed = services.filter(
  (service) => service.reference_price_dh !== undefined && service.slug !== 'lavage-exterieur',
);

it.each(surveyed)('$slug may cost from 80 % to 150 % of the average', (service) => {
  const average = service.reference_price_dh ?? 0;
  expect([service.base_price_dh, service.min_price_dh, service.max_price_dh]).toEqual([
    average,
    (average * 80) / 100,
    Math.floor((average * 150) / 100),
  ]);
});

it.each(services)('$slug has every text, short enough for its place', (service) => {
  const limits = {
    name: 120,
    short_description: 200,
    description: 4000,
    conditions: 2000,
    includes: 600,
    excludes: 600,
    supplies: 400,
  };
  for (const texts of [service, ...Object.values(service.translations)]) {
    for (const [field, limit] of Object.entries(limits)) {
      const text = texts[field as keyof typeof limits];
      expect(text.trim()).not.toBe('');
      expect(text.length).toBeLessThanOrEqual(limit);
    }
  }
});

it('sends readers only to services that exist under that name', () => {
  const quotes = { fr: /« (.+?) »/g, ar: /«(.+?)»/g, en: /“(.+?)”/g, es: /«(.+?)»/g };
  for (const locale of ['fr', 'ar', 'en', 'es'] as const) {
    const texts = services.map((service) =>
      locale === 'fr' ? service : service.translations[locale],
    );
    const names = new Set(texts.map((text) => text.name));
    const mentioned = texts.flatMap(({ excludes, supplies }) =>
      [...`${excludes} ${supplies}`.matchAll(quotes[locale])].map((match) => match[1]),
    );
    expect(mentioned.length).toBeGreaterThan(10);
    expect(mentioned.filter((name) => !names.has(name ?? ''))).toEqual([]);
  }
});

it('cannot be changed by a reader', () => {
  expect(() => Object.assign(services[0]!.translations.ar, { name: '' })).toThrow(TypeError);
});

it.each([
  ['Coupe homme', 'en', "Men's haircut"],
  ['Coupe homme', 'es', 'Corte hombre'],
  ['Coupe homme', 'ar', 'حلاقة رجالية'],
  ['Coupe homme', 'fr', 'Coupe homme'],
  ['coupe homme', 'en', 'coupe homme'],
  ['Coupe homme', 'constructor', 'Coupe homme'],
  ['Visite technique', 'es', 'Visita técnica'],
  ['Coupe et barbe à l’ancienne', 'en', 'Traditional cut and beard'],
  ["Coupe et barbe à l'ancienne", 'en', "Coupe et barbe à l'ancienne"],
])('%s in %s: %s', (name, locale, expected) => {
  expect(catalogServiceName(name, locale)).toBe(expected);
});
