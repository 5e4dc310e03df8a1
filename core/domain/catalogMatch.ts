/*
 * Ranks catalogue services by how well their words fit a freely worded name. Names on both sides
 * pass through `tokensOf`, so they meet in the same normalised form. A service's own words are
 * strong evidence and its category's words weak; `score` blends how much of the name is explained
 * with how much of the service is covered. Services that a professional owns take no part.
 */
import { readOncePerRecord } from '@/core/domain/readOncePerRecord';
import { normalizeSearch } from '@/core/domain/search';
import type { Category, Service } from '@/core/domain/types';

/** A catalogue service that a professional's own wording may stand for; `score` is from 0 to 1. */
export interface CatalogMatch {
  serviceId: string;
  score: number;
}

type MatchedService = Pick<
  Service,
  'id' | 'name' | 'category_id' | 'translations' | 'owner_professional_id'
>;
type MatchedCategory = Pick<Category, 'id' | 'name' | 'translations'>;

/**
 * Category words alone can't reach this: with no strong match the score is at most 0.7 × 0.4 =
 * 0.28.
 */
const MIN_SCORE = 0.35;
const WEAK_WEIGHT = 0.4;
/**
 * A service's words come from all its languages, while a name is mostly in one. With 12 strong
 * words, covering 3 therefore counts as 3/6, not 3/12.
 */
const MOST_COVERED = 6;

/**
 * Written as word to aliases, then turned round for lookup: "haircut" leads to "coupe". Aliases
 * must be spelled as `normalizeSearch` leaves them, and one listed under two words would keep only
 * the last.
 */
const SYNONYMS = new Map(
  Object.entries({
    براشينغ: 'تسريح تصفيف سشوار سيشوار',
    brushing: 'brush blow blowdry blowout',
    coupe: 'haircut cut',
    femme: 'ladies women womens woman',
    homme: 'men mens',
    manucure: 'manicure',
    barbe: 'beard',
    epilation: 'waxing wax',
    sourcils: 'eyebrows eyebrow',
    coloration: 'colour color',
    meches: 'highlights',
  }).flatMap(([word, others]) => others.split(' ').map((other) => [other, word] as const)),
);

const STOP_WORDS = new Set(
  (
    'de du des la le les et en au aux un une pour avec sans a the and of y con el los las ' +
    'و في مع'
  ).split(' '),
);

export function matchCatalogService(
  name: string,
  services: readonly MatchedService[],
  categories: readonly MatchedCategory[],
  limit = 3,
): CatalogMatch[] {
  const tokens = tokensOf(name);
  if (tokens.length === 0) return [];

  // Only the words that count for this name: most services of a category share them.
  const weakTokens = new Map(
    categories.map((category) => [
      category.id,
      categoryTokens(category).filter((word) => tokens.some((token) => isSameWord(token, word))),
    ]),
  );
  // `filter` and `map` give new arrays, so sorting leaves the caller's list alone. The sort is
  // stable: equal scores keep the order of `services`.
  return services
    .filter((service) => !service.owner_professional_id)
    .map((service) => ({
      serviceId: service.id,
      score: score(tokens, {
        strong: serviceTokens(service),
        weak: weakTokens.get(service.category_id) ?? [],
      }),
    }))
    .filter((match) => match.score >= MIN_SCORE)
    .sort((a, b) => b.score - a.score)
    .slice(0, limit);
}

/** Without duplicates in `strong`. Its words count fully, those of `weak` partly. */
export function score(
  tokens: readonly string[],
  { strong, weak }: { strong: readonly string[]; weak: readonly string[] },
): number {
  if (tokens.length === 0 || strong.length === 0) return 0;

  // A set, so two tokens that match the same word cover it once.
  const covered = new Set<string>();
  let earned = 0;
  for (const token of tokens) {
    let isStrong = false;
    // Goes on after a hit, because one token may cover several words, such as "coup" for both
    // "coupe" and "coupes".
    for (const word of strong) {
      if (!isSameWord(token, word)) continue;
      isStrong = true;
      covered.add(word);
    }
    if (isStrong) earned += 1;
    else if (weak.some((word) => isSameWord(token, word))) earned += WEAK_WEIGHT;
  }
  // Capped because more than six words may be covered, which would push the score above 1.
  const coverage = Math.min(1, covered.size / Math.min(strong.length, MOST_COVERED));
  return 0.7 * (earned / tokens.length) + 0.3 * coverage;
}

/** Lets "coup" pass for "coupe" and "pedicura" for "pedicure". */
function isSameWord(a: string, b: string): boolean {
  // Most pairs end here, and a list has hundreds of thousands.
  if (a.charCodeAt(0) !== b.charCodeAt(0)) return false;
  if (a === b) return true;
  // Words of equal length may differ in their last letter only; otherwise the shorter must begin
  // the longer. Either way it takes four letters, so "cut" doesn't pass for "cute".
  if (a.length === b.length) return a.length >= 4 && a.slice(0, -1) === b.slice(0, -1);
  return a.length < b.length ? a.length >= 4 && b.startsWith(a) : b.length >= 4 && a.startsWith(b);
}

/**
 * Duplicates are removed because `score` divides by the number of strong words: a name spelled
 * alike in two languages would otherwise lower its own coverage.
 */
const serviceTokens = readOncePerRecord<MatchedService, readonly string[]>(
  ['name', 'translations'],
  (service) => [
    ...new Set(
      tokensOf(
        [
          service.name,
          ...Object.values(service.translations ?? {}).map((texts) => texts?.name),
        ].join(' '),
      ),
    ),
  ],
);

/**
 * Duplicates may stay, since weak words are only asked whether one of them matches.
 */
const categoryTokens = readOncePerRecord<MatchedCategory, readonly string[]>(
  ['name', 'translations'],
  (category) =>
    tokensOf(
      [
        category.name,
        ...Object.values(category.translations ?? {}).flatMap((texts) => [
          texts?.name,
          texts?.keywords,
        ]),
      ].join(' '),
    ),
);

/**
 * The Arabic article goes first, if three characters remain after it, so that "التسريح" can be
 * found among the synonyms as "تسريح". Stop words, single characters and plain numbers go last:
 * "de la 12 x" leaves nothing, and the caller then returns no match.
 */
function tokensOf(text: string): string[] {
  return normalizeSearch(text)
    .split(' ')
    .map((word) => word.replace(/^(?:[وبفك]ال|لل|ال)(?=.{3})/u, ''))
    .map((word) => SYNONYMS.get(word) ?? word)
    .filter((word) => word.length >= 2 && !STOP_WORDS.has(word) && !/^\p{N}+$/u.test(word));
}
