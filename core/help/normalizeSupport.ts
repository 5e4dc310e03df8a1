/**
 * The form in which questions and guides are compared: no accents, no Arabic vowels, one shape for
 * each Arabic letter, no Arabic article, and single spaces between words.
 */
export const normalizeSupport = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036F\u064B-\u065F]/g, '')
    .replace(/[\u0622\u0623\u0625]/g, '\u0627')
    .replace(/\u0629/g, '\u0647')
    .replace(/\u0649/g, '\u064A')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .replace(/(^| )\u0627\u0644(?=[^ ]{3})/g, '$1');

/** Longer questions are cut: nobody types more to search. */
export const QUESTION_LENGTH = 120;
