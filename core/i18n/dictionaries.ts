import type { Locale } from '@/core/domain/types';

import fr from './dictionaries/fr.json';
import type { PendingKey } from './pendingKeys';

/** The texts of one language: namespaces, sometimes groups, then texts. */
export interface Dictionary {
  readonly [name: string]: string | Dictionary;
}

type DottedKey<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? Name
    : `${Name}.${DottedKey<Tree[Name]>}`;
}[keyof Tree & string];

/** The dotted path of every text that exists, such as `booking.status.pending`. */
export type TextKey = DottedKey<typeof fr> | PendingKey;

/** French is always here, since it stands in for any text or language that is missing. */
const loaded = new Map<string, Dictionary>([['fr', fr]]);

/** Written out one by one, so that the bundler can make a script of each. */
const fetchDictionary: Record<Exclude<Locale, 'fr'>, () => Promise<{ default: Dictionary }>> = {
  ar: () => import('./dictionaries/ar.json'),
  en: () => import('./dictionaries/en.json'),
  es: () => import('./dictionaries/es.json'),
};

/** Undefined for a language that is not loaded (yet). */
export const dictionaryOf = (locale: Locale): Dictionary | undefined => loaded.get(locale);

export function addDictionary(locale: Locale, dictionary: Dictionary): void {
  loaded.set(locale, dictionary);
}

/** Makes a language ready for `translate`. Rejects when a browser cannot fetch it. */
export async function loadDictionary(locale: Locale): Promise<void> {
  if (locale === 'fr' || loaded.has(locale)) return;
  addDictionary(locale, (await fetchDictionary[locale]()).default);
}
