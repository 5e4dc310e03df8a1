import { queryOptions } from '@tanstack/react-query';

import type { Locale } from '@/core/domain/types';
import { lateCode } from '@/platform/lateCode';

/** The guides of one language: a phone loads no other. */
const load = {
  fr: async () => (await import('@/core/help/texts/fr')).frenchHelp,
  ar: async () => (await import('@/core/help/texts/ar')).arabicHelp,
  en: async () => (await import('@/core/help/texts/en')).englishHelp,
  es: async () => (await import('@/core/help/texts/es')).HELP_ES,
};

export const guideQueries = {
  /** The search over the guides, each with its text as `guide`. */
  inLanguage: (lang: Locale) =>
    queryOptions({
      queryKey: ['help', lang],
      queryFn: async () => {
        const [{ createSupport }, { HELP_AUDIENCES, HELP_IDS }, texts] = await lateCode(() =>
          Promise.all([
            import('@/core/help/createSupport'),
            import('@/core/help/helpArticle'),
            load[lang](),
          ]),
        );
        return createSupport(
          HELP_IDS.map((id) => ({
            id,
            audience: HELP_AUDIENCES[id],
            text: { [lang]: texts[id] },
            guide: texts[id],
          })),
        );
      },
      staleTime: Infinity,
      // It comes with the app: phones need no network for it.
      networkMode: 'always',
    }),
};
