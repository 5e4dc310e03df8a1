import type { Locale } from '@/core/domain/types';

import { arCounted, type ArabicCountedForms } from './arabic';
import { findText, type TextKey } from './dictionaries';
import { setApart } from './setApart';

export type TextParams = Readonly<Record<string, string | number>>;
export type Translator = (key: TextKey, params?: TextParams) => string;

/** What `{n:time}` becomes in Arabic: the forms for 1, for 2, after 3 to 10 and after 11 or more. */
const COUNTED_UNITS = new Map<string, ArabicCountedForms>([
  ['time', ['مرة واحدة', 'مرتين', 'مرات', 'مرة']],
  ['minute', ['دقيقة واحدة', 'دقيقتين', 'دقائق', 'دقيقة']],
]);

/** Any other value or unit comes back as it is. */
export function countWith<Value>(value: Value, unit: string): Value | string {
  const forms = COUNTED_UNITS.get(unit);
  const count = Number(value);
  return forms && Number.isInteger(count) && count >= 1 ? arCounted(count, forms) : value;
}

const PLACEHOLDER = /\{(\w+)(?::(\w+))?\}/g;

/** In one pass and without patterns, so that a user's own "$&" or "{name}" is shown as typed. */
const fillPlaceholders = (locale: Locale, text: string, params: TextParams): string =>
  text.replace(PLACEHOLDER, (placeholder, name: string, unit: string | undefined) => {
    const value = Object.hasOwn(params, name) ? params[name] : undefined;
    if (value === undefined) return placeholder;
    return unit === undefined ? setApart(String(value), locale) : String(countWith(value, unit));
  });

const findInAny = (locale: Locale, key: string) => findText(locale, key) ?? findText('fr', key);

/** Never fails: what no dictionary holds shows as its key. */
export function translate(locale: Locale, key: TextKey, params?: TextParams): string {
  // "1 avis" beside "{count} avis": some texts have a wording of their own for one.
  const isOne = params !== undefined && (params.count === 1 || params.n === 1);
  const text = (isOne && findInAny(locale, `${key}One`)) || (findInAny(locale, key) ?? key);
  return params ? fillPlaceholders(locale, text, params) : text;
}

export const createTranslator =
  (locale: Locale): Translator =>
  (key, params) =>
    translate(locale, key, params);

/**
 * For a key built from a code that may be newer than the app:
 * `isTextKey(key) ? t(key) : t('errors.UNKNOWN')`. Keys built from our own types need no check.
 */
export const isTextKey = (key: string): key is TextKey => findText('fr', key) !== undefined;

/** The text of an error code; a code that has none must not show as an internal word. */
export function errorText(t: Translator, code: string, params?: TextParams): string {
  const key = `errors.${code}`;
  return t(isTextKey(key) ? key : 'errors.UNKNOWN', params);
}
