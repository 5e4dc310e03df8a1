import type { ActionLogEntry } from '@/core/api/records';
import type { Locale } from '@/core/domain/types';
import { languageTag } from '@/core/i18n/locales';
import { isolate, RTL_MARK } from '@/shell/theme';

import { JOURNAL_LINES, type Facts } from './journalLines';

type Details = ActionLogEntry['details'];
/** Writes an instant; nothing for nothing. */
type Stamp = (instant: string) => string;

/** Writes the journal's entries in one language. */
export function journalLine(lang: Locale) {
  // Made when first asked for: phones take milliseconds for it.
  let format: Intl.NumberFormat | undefined;
  const amount = (cents: number) =>
    (format ??= new Intl.NumberFormat(languageTag(lang))).format(cents / 100);

  return (action: string, details: Details, stamp: Stamp): string => {
    const text = (name: string) => {
      const value = details[name];
      const said = typeof value === 'string' || typeof value === 'number' ? String(value) : '';
      return said && lang === 'ar' ? isolate(said) : said;
    };
    const instant = (name: string) => (typeof details[name] === 'string' ? details[name] : '');
    const facts: Facts = {
      text,
      has: (name) => Boolean(details[name]),
      time: (name) => stamp(instant(name)),
      amount: (name) => amount(Number(details[name]) || 0),
      inBrackets: (name) => (text(name) ? ` (${text(name)})` : ''),
    };
    const lines = Object.hasOwn(JOURNAL_LINES, action) ? JOURNAL_LINES[action] : undefined;
    const line = (lines ?? JOURNAL_LINES.other)[lang](facts);
    // Some begin with a name, which would turn the whole line round.
    return lang === 'ar' ? RTL_MARK + line : line;
  };
}
