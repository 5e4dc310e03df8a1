/**
 * The contact guard's own idea of a word, on folded text: small letters with or without accents,
 * digits, "_" and everything of the Arabic block. The engine's `\b` knows none of the last.
 */
export const WORD = 'a-z0-9_\\u00e0-\\u024f\\u0600-\\u06ff';
export const WORD_START = `(?<![${WORD}])`;
export const WORD_END = `(?![${WORD}])`;

/** The source must begin and end with a character of a word. */
export function wordPattern(source: string, flags = ''): RegExp {
  return new RegExp(`${WORD_START}(?:${source})${WORD_END}`, flags);
}

/** Matches "wa.me" also when written "wa . me". */
export function spacedHost(host: string): string {
  return host.split('.').join('\\s*\\.\\s*');
}
