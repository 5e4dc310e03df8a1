import type { FeatureTexts } from '@/core/domain/types';

/** The table of a language, French for any that it lacks. */
export const textsFor = <Texts>(tables: FeatureTexts<Texts>, locale: string): Texts =>
  Object.hasOwn(tables, locale) ? tables[locale as keyof typeof tables] : tables.fr;
