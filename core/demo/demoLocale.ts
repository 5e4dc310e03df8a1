import type { Locale } from '@/core/domain/types';

// Apart from the texts, so that setting the language does not load them.
let locale: Locale = 'fr';

/** The interface language, in which the demo shows the texts that it stores in French. */
export const demoLocale = (): Locale => locale;

export function setDemoLocale(next: Locale): void {
  locale = next;
}
