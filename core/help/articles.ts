import { arabicHelp } from './texts/ar';
import { englishHelp } from './texts/en';
import { HELP_ES } from './texts/es';
import { frenchHelp } from './texts/fr';
import { HELP_AUDIENCES, HELP_IDS, type HelpArticle, type HelpAudience } from './helpArticle';
import type { Locale } from '@/core/domain/types';

/** With Spanish texts where there are any, else the English ones. */
export const withSpanish = (
  articles: readonly (Omit<HelpArticle, 'text'> & {
    text: Omit<HelpArticle['text'], 'es'> & Partial<HelpArticle['text']>;
  })[],
): HelpArticle[] =>
  articles.map((article) => ({
    ...article,
    text: {
      ...article.text,
      es: Object.hasOwn(HELP_ES, article.id)
        ? HELP_ES[article.id as keyof typeof HELP_ES]
        : article.text.en,
    },
  }));

/** Every guide in its four languages; the app itself loads one, see `help/guideQueries.ts`. */
export const SUPPORT_ARTICLES: readonly HelpArticle[] = withSpanish(
  HELP_IDS.map((id) => ({
    id,
    audience: HELP_AUDIENCES[id],
    text: { fr: frenchHelp[id], ar: arabicHelp[id], en: englishHelp[id] },
  })),
);

/** The first guides of the list, which `searchHelp` reads. */
export const HELP_ARTICLES: readonly HelpArticle[] = SUPPORT_ARTICLES.slice(0, 12);

/** Guides that hold every word typed, at any place in a word. */
export function searchHelp(query: string, locale: Locale, audience?: HelpAudience): HelpArticle[] {
  const pieces = fold(query).split(/\s+/).filter(Boolean);
  return HELP_ARTICLES.filter((article) => {
    if (audience && article.audience !== audience) return false;
    const { title, summary, steps } = article.text[locale];
    const text = fold([title, summary, ...steps].join(' '));
    return pieces.every((piece) => text.includes(piece));
  });
}

const fold = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036F\u064B-\u065F]/g, '')
    .replace(/[أإآ]/g, 'ا')
    .toLowerCase()
    .trim();
