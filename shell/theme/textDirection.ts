/** Invisible marks that keep right-to-left and left-to-right text from disturbing each other. */
const FIRST_STRONG = '\u2068';
const RIGHT_TO_LEFT = '\u2067';
const LEFT_TO_RIGHT = '\u2066';
const END = '\u2069';

export const RTL_MARK = '\u200F';
const LTR_MARK = '\u200E';

/** For names and other people's words inside a translated sentence. */
export const isolate = (text: string): string => `${FIRST_STRONG}${text}${END}`;

/** A line that reads in the app's direction, whatever the script of the quoted text. */
export function bidiLine(prefix: string, text: string, rtl: boolean): string {
  const line = prefix + isolate(text);
  return rtl ? `${RIGHT_TO_LEFT}${line}${END}` : line;
}

/** Something set apart with no letter before it, but not alone. */
const BEGINS_SET_APART = /^(?![\u2066\u2068][^\u2069]*\u2069$)[^\p{L}\u2067]*[\u2066\u2068]/u;

const BEGINS_IN_ARABIC = /^\P{L}*[\u0600-\u06FF]/u;

/** "Kavo · الفريق": what a line lists begins in the other script, and goes on in the app's own. */
function listsOtherScriptFirst(line: string, rtl: boolean): boolean {
  const [first, ...others] = line.split(' · ').map((part) => BEGINS_IN_ARABIC.test(part));
  return first !== rtl && others.includes(rtl);
}

/**
 * The mark at the head of a line that begins with a name or with other people's words: browsers, and
 * phones where only signs follow, would else give the whole line the direction of those.
 */
export function lineMark(line: string, rtl: boolean): string {
  if (!BEGINS_SET_APART.test(line) && !listsOtherScriptFirst(line, rtl)) return '';
  return rtl ? RTL_MARK : LTR_MARK;
}

/** References, dates and amounts that read left to right in an Arabic sentence too. */
export const ltr = (text: string): string =>
  `${LEFT_TO_RIGHT}${text.replace(/[\u200E\u200F\u061C]/g, '')}${END}`;

/** Unlike that of text, the alignment of a text field is never mirrored by the layout. */
export const inputTextAlign = (rtl: boolean): 'left' | 'right' => (rtl ? 'right' : 'left');

/** Keeps the cursor of an empty Arabic field on the right. */
export const showRtlMark = (text: string, rtl: boolean): string =>
  text === '' && rtl ? RTL_MARK : text;

export const stripRtlMark = (text: string): string =>
  text.startsWith(RTL_MARK) ? text.slice(RTL_MARK.length) : text;
