import { cutText } from '@/core/domain/cutText';
import { asciiDigits } from '@/core/domain/digits';
import type { PriceListRows } from '@/core/domain/priceList/priceListCsv';
import { DIRHAM, HOURLY_HERE } from '@/core/domain/priceList/priceListPatterns';

const MAX_NAME = 120;
const MAX_HEADING = 40;

const DIRECTION_MARKS = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

// A number is read whole or not at all: out of "1,500" or "100000" must never come a price of 1 or 0.
const PRICE = new RegExp(
  '(?:(?:mad|dhs?)\\s*)?(?<!\\d)(\\d{1,3}(?:[ .,]\\d{3})+(?!\\d)|\\d{1,5}(?!\\d))' +
    `(?:[.,](\\d{1,2})(?!\\d))?\\s*(?:${DIRHAM})?`,
  'giu',
);
const DURATION_UNIT =
  /^\s*(?:h(?:(?=\d{1,2}(?!\d))|(?![a-z0-9_]))|(?:hr|heures?|horas|hours)(?!\p{L})|min|mn|دقيقة|دقائق|ساعة)/iu;
/** What stands before the "30" of "1h30". */
const HOURS = /^\dh$/i;

const HOURLY_AT_START = new RegExp(`^\\s*(?:${HOURLY_HERE}|ان(?!\\p{L}))`, 'iu');
const EVERY_HOUR_WORD = /(?<!\p{L})ان(?!\p{L})/gu;
const CURRENCY_AT_START = /^\s*(?:[€$£]|(?:euros?|eur)(?!\p{L})|usd|gbp)/iu;
const CURRENCY_AT_END = /(?:[€$£]|(?<!\p{L})(?:euros?|eur)|usd|gbp)\s*$/iu;
const FROM = /(?<!\S)(?:[àa] partir de|from|dès|من)(?!\S)/giu;

/**
 * Reads a list that was typed as text, one service a line ("Brushing ..... 80 DH"), as rows of names
 * and prices. The marks "/h" and "€" that it leaves make the import refuse such a price.
 */
export function parsePriceListText(text: string): PriceListRows {
  const rows = asciiDigits(text)
    .split(/\r?\n/)
    .map(readLine)
    .filter((row) => row !== null);
  return [['Prestation', 'Prix'], ...rows];
}

function readLine(source: string): string[] | null {
  const line = collapse(source.replace(DIRECTION_MARKS, '').replace(/[|_•·]+/g, ' '));
  if (!line || /\d{8}/.test(line.replace(/[ .-]/g, ''))) return null;

  const price = findPrice(line);
  if (!price) return countLetters(line) >= 3 && line.length <= MAX_HEADING ? [line] : null;

  const { before, value, after } = price;
  const hourly = HOURLY_AT_START.exec(after)?.[0];
  const currency = CURRENCY_AT_START.exec(after)?.[0];
  const isHourly = hourly !== undefined || line.search(EVERY_HOUR_WORD) >= 0;
  const isForeign = currency !== undefined || CURRENCY_AT_END.test(before);

  const name = cleanName(
    `${currency === undefined ? before.replace(CURRENCY_AT_END, '') : before} ` +
      after.slice((hourly ?? (isHourly ? '' : currency) ?? '').length),
  );
  if (countLetters(name) < 2) return null;
  return [cutText(name, MAX_NAME), value + (isHourly ? ' /h' : isForeign ? ' €' : '')];
}

/** The last amount of the line that is no duration. */
function findPrice(line: string) {
  let found: { start: number; end: number; value: string } | null = null;
  for (const match of line.matchAll(PRICE)) {
    const [matched, amount = '', decimals] = match;
    const start = match.index;
    const end = start + matched.length;
    // Short looks at both sides: a hostile line may hold a hundred thousand numbers.
    const isMinutes = matched.trim() === amount && HOURS.test(line.slice(start - 2, start));
    if (isMinutes || DURATION_UNIT.test(line.slice(end, end + 12))) continue;

    const value = amount.replace(/[ .,]/g, '') + (decimals ? `,${decimals}` : '');
    if (Number(value.replace(',', '.')) > 0) found = { start, end, value };
  }
  return (
    found && {
      before: line.slice(0, found.start),
      value: found.value,
      after: line.slice(found.end),
    }
  );
}

function cleanName(text: string): string {
  const words = text
    .replace(FROM, ' ')
    .replace(EVERY_HOUR_WORD, ' ')
    .replace(/[.…:=\-–—]{2,}|[:=]/g, ' ');
  return collapse(words)
    .replace(/^[.\-–—,;]+/, '')
    .replace(/(?<![.\-–—,;])[.\-–—,;]+$/, '')
    .trim();
}

const collapse = (text: string) => text.replace(/\s+/g, ' ').trim();

const countLetters = (text: string) => text.match(/\p{L}/gu)?.length ?? 0;
