import type { Locale } from '@/core/domain/types';

import { loadDictionary } from './dictionaries';
import { textTables } from './textTables';
import { createTranslator } from './translate';

const said = { kept: 'Bonjour', named: 'Bonjour, ' };
const greet = (kind: keyof typeof said, name: string) => said[kind] + name;
const tables = textTables({ hello: { fr: greet, ar: greet, en: greet, es: greet } });

it.each<[Locale, string, string]>([
  ['fr', 'Hajar', 'Hajar'],
  ['fr', 'هاجر', '\u2068هاجر\u2069'],
  ['ar', 'هاجر', 'هاجر'],
  ['ar', 'Hajar', '\u2068Hajar\u2069'],
])('sets a name apart that is filled into other letters: %s, %s', async (locale, name, shown) => {
  await loadDictionary(locale);
  expect(createTranslator(locale)('arrival.notified', { who: name })).toContain(shown);
  expect(tables[locale].hello('named', name)).toBe(`Bonjour, ${shown}`);
});

it('leaves a link as it opens', () => {
  const share = (name: string, link: string) => `${name}: ${link}`;
  const { ar } = textTables({ share: { fr: share, ar: share, en: share, es: share } });
  const link = 'https://kavo.example/atlas';
  expect(ar.share('atlas', link)).toBe(`\u2068atlas\u2069: ${link}`);
});
