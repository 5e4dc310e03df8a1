import type { Locale } from '@/core/domain/types';

import { ALIASES_ES } from './aliasesEs';
import type { HelpArticle, HelpAudience } from './helpArticle';
import { normalizeSupport, QUESTION_LENGTH } from './normalizeSupport';
import { SUPPORT_KEYS } from './supportKeys';
import { POPULAR_SUPPORT, SUPPORT_STOPWORDS, topicOf, type SupportTopic } from './vocabulary';
import { wordValue } from './wordValue';

/** Guides that concern everybody, whoever they are written for. */
const GENERAL_SUPPORT: ReadonlySet<string> = new Set([
  'deconnexion',
  'notifications',
  'compte',
  'contact',
  'deux-espaces',
  'telecharger',
  'langue',
  'supprimer',
]);

/** A word of the title or of the search keys says more than one of the text. */
const HEADLINE_WEIGHT = 8;

/** A guide, of which the language searched must be there. */
export type SearchableArticle = Pick<HelpArticle, 'id' | 'audience'> & {
  text: Partial<HelpArticle['text']>;
};

interface SupportEntry {
  title: readonly string[];
  keys: readonly string[];
  body: readonly string[];
}

interface SupportHit<Article> {
  article: Article;
  /** One for each word of the question. */
  values: readonly number[];
  score: number;
}

const words = (text: string) => normalizeSupport(text).split(' ');

const questionWords = (question: string): string[] =>
  words(question.slice(0, QUESTION_LENGTH)).filter((word) => word && !SUPPORT_STOPWORDS.has(word));

/** Whether a question holds any word to search for. */
export const hasMeaning = (question: string): boolean => questionWords(question).length > 0;

const isFor = ({ id, audience }: SearchableArticle, reader?: HelpAudience): boolean =>
  !reader || audience === reader || GENERAL_SUPPORT.has(id);

/** The search over these guides, which answers with the guides themselves, best first. */
export function createSupport<Article extends SearchableArticle>(articles: readonly Article[]) {
  const entries = new Map<string, SupportEntry>();

  function entryOf({ id, text }: Article, lang: Locale): SupportEntry {
    const key = `${id}|${lang}`;
    const known = entries.get(key);
    if (known) return known;

    const { title = '', summary = '', steps = [] } = text[lang] ?? {};
    const aliases = lang === 'es' ? (ALIASES_ES as Record<string, string>)[id] : undefined;
    const entry = {
      title: words(title),
      keys: words([SUPPORT_KEYS.get(id), aliases, id.replaceAll('-', ' ')].join(' ')),
      body: words([summary, ...steps].join(' ')),
    };
    entries.set(key, entry);
    return entry;
  }

  function rate(article: Article, lang: Locale, question: readonly string[]): SupportHit<Article> {
    const { title, keys, body } = entryOf(article, lang);
    const values = question.map((word) =>
      Math.max(
        HEADLINE_WEIGHT * wordValue(word, title),
        HEADLINE_WEIGHT * wordValue(word, keys),
        wordValue(word, body),
      ),
    );
    return { article, values, score: values.reduce((sum, value) => sum + value, 0) };
  }

  /** Guides in which every word of the question is found; all of them without such a word. */
  function findSupport(
    query: string,
    lang: Locale,
    audience?: HelpAudience,
    topic?: SupportTopic,
  ): Article[] {
    const question = questionWords(query);
    return articles
      .filter((row) => isFor(row, audience) && (!topic || topicOf(row.id) === topic))
      .map((row) => rate(row, lang, question))
      .filter(({ values }) => values.every((value) => value > 0))
      .sort((one, other) => other.score - one.score)
      .map(({ article }) => article);
  }

  /** Guides in which some words are found. */
  function suggestSupport(
    query: string,
    lang: Locale,
    audience?: HelpAudience,
    limit = 3,
    minScore = 4,
  ): Article[] {
    const question = questionWords(query);
    if (question.length === 0) return [];
    const rank = ({ article, values, score }: SupportHit<Article>) =>
      score +
      values.filter((value) => value > 0).length +
      (article.audience === 'client' && !audience ? 2 : 0);

    return articles
      .filter((row) => isFor(row, audience))
      .map((row) => rate(row, lang, question))
      .filter(({ score }) => score >= minScore)
      .sort((one, other) => rank(other) - rank(one))
      .slice(0, limit)
      .map(({ article }) => article);
  }

  /** What the popular guides offer to a reader: at least the way to reach a person. */
  const popular = (audience?: HelpAudience): Article[] =>
    POPULAR_SUPPORT.flatMap((id) => articles.find((row) => row.id === id) ?? []).filter((row) =>
      isFor(row, audience),
    );

  /** The answer to a question: what fits it whole, else in part, else the popular guides. */
  function answerSupport(query: string, lang: Locale, audience?: HelpAudience): Article[] {
    const whole = hasMeaning(query) ? findSupport(query, lang, audience) : [];
    if (whole.length > 0) return whole;
    const partly = suggestSupport(query, lang, audience, 5, 1);
    return partly.length > 0 ? partly : popular(audience);
  }

  /** Three more guides for the same readers, those of the same topic first. */
  function relatedSupport(id: string): Article[] {
    const article = articles.find((row) => row.id === id);
    if (!article) return [];
    const distance = (row: Article) => Number(topicOf(row.id) !== topicOf(id));
    return articles
      .filter((row) => row.id !== id && row.audience === article.audience)
      .sort((one, other) => distance(one) - distance(other))
      .slice(0, 3);
  }

  return { findSupport, suggestSupport, answerSupport, relatedSupport };
}
