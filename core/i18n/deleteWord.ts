import type { Locale } from '@/core/domain/types';

/** What somebody types to show that they mean it. */
export const DELETE_WORD: Readonly<Record<Locale, string>> = {
  fr: 'SUPPRIMER',
  ar: 'حذف',
  en: 'DELETE',
  es: 'ELIMINAR',
};

const labels: Readonly<Record<Locale, string>> = {
  fr: `Tapez ${DELETE_WORD.fr} pour confirmer`,
  ar: `اكتب ${DELETE_WORD.ar} للتأكيد`,
  en: `Type ${DELETE_WORD.en} to confirm`,
  es: `Escriba ${DELETE_WORD.es} para confirmar`,
};

export const deleteLang = (locale: string): Locale =>
  locale === 'ar' || locale === 'en' || locale === 'es' ? locale : 'fr';

export const deleteWordLabel = (lang: Locale): string => labels[lang];

/** The French word counts in every language, for who reads it in the help. */
export function isDeleteWord(typed: string, lang: Locale): boolean {
  const word = typed.trim().toUpperCase();
  return word === DELETE_WORD.fr || word === DELETE_WORD[lang].toUpperCase();
}
