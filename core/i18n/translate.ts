import type { Locale } from '@/core/domain/types';

import { arNumberWith } from './arabic';
import { dictionaryOf, type Dictionary, type TextKey } from './dictionaries';

export type TextParams = Readonly<Record<string, string | number>>;
export type Translator = (key: TextKey, params?: TextParams) => string;

/** What `{n:time}` becomes in Arabic: the forms for 1, for 2, after 3 to 10 and after 11 or more. */
const COUNTED_UNITS = new Map<string, readonly [string, string, string, string]>([
  ['time', ['مرة واحدة', 'مرتين', 'مرات', 'مرة']],
  ['minute', ['دقيقة واحدة', 'دقيقتين', 'دقائق', 'دقيقة']],
]);

/** Any other value or unit comes back as it is. */
export function countWith<Value>(value: Value, unit: string): Value | string {
  const forms = COUNTED_UNITS.get(unit);
  const count = Number(value);
  if (!forms || !Number.isInteger(count) || count < 1) return value;
  const [one, two, few, many] = forms;
  if (count === 1) return one;
  return count === 2 ? two : arNumberWith(count, few, many);
}

function findText(dictionary: Dictionary | undefined, path: readonly string[]): string | undefined {
  let node: string | Dictionary | undefined = dictionary;
  for (const name of path) {
    if (typeof node !== 'object' || !Object.hasOwn(node, name)) return undefined;
    node = node[name];
  }
  return typeof node === 'string' ? node : undefined;
}

const PLACEHOLDER = /\{(\w+)(?::(\w+))?\}/g;

/** In one pass and without patterns, so that a user's own "$&" or "{name}" is shown as typed. */
const fillPlaceholders = (text: string, params: TextParams): string =>
  text.replace(PLACEHOLDER, (placeholder, name: string, unit: string | undefined) => {
    const value = Object.hasOwn(params, name) ? params[name] : undefined;
    if (value === undefined) return placeholder;
    return String(unit === undefined ? value : countWith(value, unit));
  });

/** Never fails: what no dictionary holds shows as its key. */
export function translate(locale: Locale, key: TextKey, params?: TextParams): string {
  const path = key.split('.');
  const find = (wanted: readonly string[]) =>
    findText(dictionaryOf(locale), wanted) ?? findText(dictionaryOf('fr'), wanted);

  // "1 avis" beside "{count} avis": some texts have a wording of their own for one.
  const isOne = params !== undefined && (params.count === 1 || params.n === 1);
  const text = (isOne && find([...path.slice(0, -1), `${path.at(-1)}One`])) || (find(path) ?? key);
  return params ? fillPlaceholders(text, params) : text;
}

export const createTranslator =
  (locale: Locale): Translator =>
  (key, params) =>
    translate(locale, key, params);

/**
 * For a key built from a code that may be newer than the app:
 * `isTextKey(key) ? t(key) : t('errors.UNKNOWN')`. Keys built from our own types need no check.
 */
export const isTextKey = (key: string): key is TextKey =>
  findText(dictionaryOf('fr'), key.split('.')) !== undefined;

/** The text of an error code; a code that has none must not show as an internal word. */
export function errorText(t: Translator, code: string, params?: TextParams): string {
  const key = `errors.${code}`;
  return t(isTextKey(key) ? key : 'errors.UNKNOWN', params);
}

/** Every key of a dictionary, in its own order. */
export function flattenKeys(tree: unknown, prefix = ''): string[] {
  if (typeof tree !== 'object' || tree === null || Array.isArray(tree)) return [];
  return Object.entries(tree).flatMap(([name, node]) => {
    const key = prefix ? `${prefix}.${name}` : name;
    return typeof node === 'string' ? [key] : flattenKeys(node, key);
  });
}
