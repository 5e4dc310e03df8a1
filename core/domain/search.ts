import { asciiDigits } from '@/core/domain/digits';
import { readOncePerRecord } from '@/core/domain/readOncePerRecord';
import type { Category, Service } from '@/core/domain/types';

/** People name the trade, the catalogue the work. */
const WORK_OF_TRADE = new Map([
  ['plombier', 'plomberie'],
  ['plombiers', 'plomberie'],
  ['electricien', 'electricite'],
  ['electriciens', 'electricite'],
  ['coiffeur', 'coiffure'],
  ['coiffeuse', 'coiffure'],
  ['barbier', 'barbe'],
  ['jardinier', 'jardinage'],
  ['jardiniers', 'jardinage'],
  ['menagere', 'menage'],
  ['clim', 'climatisation'],
  ['climatiseur', 'climatisation'],
]);

/** The words of a text, such that any usual way to write them compares equal. */
export function normalizeSearch(text: string): string {
  return (
    asciiDigits(text)
      // Splits off accents, short vowels and the hamza on its carrier, so that they can go.
      .normalize('NFD')
      .replace(/[\p{M}\u0640]+/gu, '')
      .toLowerCase()
      .replace(/œ/g, 'oe')
      .replace(/æ/g, 'ae')
      .replace(/ٱ/g, 'ا')
      .replace(/ة/g, 'ه')
      .replace(/ى/g, 'ي')
      .replace(/[^\p{L}\p{N}]+/gu, ' ')
      .trim()
  );
}

type SearchedService = Pick<Service, 'name' | 'short_description' | 'description' | 'translations'>;
type SearchedCategory = Pick<Category, 'name' | 'translations'>;

/** Whether every word of the query begins a word of the service or of its category. */
export function matchesServiceSearch(
  service: SearchedService,
  query: string,
  category?: SearchedCategory | null,
): boolean {
  const asked = readQuery(query);
  if (asked.length === 0) return query.trim() === '';

  const serviceWords = wordsOfService(service);
  const categoryWords = category ? wordsOfCategory(category) : [];
  return asked.every((starts) =>
    starts.some((start) => hasWord(serviceWords, start) || hasWord(categoryWords, start)),
  );
}

const ARTICLE = 'ال';

const withoutArticle = (word: string) =>
  word.length > 3 && word.startsWith(ARTICLE) ? word.slice(ARTICLE.length) : word;

// A whole list is searched with one query, service by service.
let lastQuery = '';
let lastAsked: string[][] = [];

/** For each word of the query, the beginnings that satisfy it. */
function readQuery(query: string): string[][] {
  if (query !== lastQuery) {
    lastAsked = wordsOf(query).map((typed) => {
      const word = withoutArticle(typed);
      const work = WORK_OF_TRADE.get(word);
      return work ? [word, work] : [word];
    });
    lastQuery = query;
  }
  return lastAsked;
}

const wordsOf = (text: string) => normalizeSearch(text).split(' ').filter(Boolean);

// Folding the catalogue costs far more than searching it.
const wordsOfService = readOncePerRecord<SearchedService, readonly string[]>(
  ['name', 'short_description', 'description', 'translations'],
  (service) =>
    searchWords([
      service.name,
      service.short_description,
      service.description,
      ...Object.values(service.translations ?? {}).flatMap((texts) => [
        texts?.name,
        texts?.short_description,
        texts?.description,
      ]),
    ]),
);

const wordsOfCategory = readOncePerRecord<SearchedCategory, readonly string[]>(
  ['name', 'translations'],
  (category) =>
    searchWords([
      category.name,
      ...Object.values(category.translations ?? {}).flatMap((texts) => [
        texts?.name,
        texts?.keywords,
      ]),
    ]),
);

/** Sorted, for `hasWord`. A word with an article is found with and without it. */
function searchWords(texts: readonly (string | undefined)[]): readonly string[] {
  const words = wordsOf(texts.join(' '));
  return [...new Set([...words, ...words.map(withoutArticle)])].sort();
}

/** Whether one of the sorted words begins so. */
function hasWord(words: readonly string[], start: string): boolean {
  let low = 0;
  let high = words.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((words[middle] ?? '') < start) low = middle + 1;
    else high = middle;
  }
  return words[low]?.startsWith(start) ?? false;
}
