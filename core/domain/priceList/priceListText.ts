import { cutText } from '@/core/domain/cutText';
import { asciiNumbers } from '@/core/domain/digits';
import type { PriceListRows } from '@/core/domain/priceList/priceListCsv';
import { findPrice, withoutDurations } from '@/core/domain/priceList/priceInLine';
import { FOREIGN, HOURLY_HERE } from '@/core/domain/priceList/priceListPatterns';

const MAX_NAME = 120;
const MAX_HEADING = 40;

const INVISIBLE = /[\u200b\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

const HOURLY_AT_START = new RegExp(`^\\s*(?:${HOURLY_HERE}|ان(?!\\p{L}))`, 'iu');
const EVERY_HOUR_WORD =
  /(?<!\p{L})(?:ان|(?:tarif |taux )?horaire|hourly|(?:par|per|[àa] l['’]) ?(?:heure|hour)|[fl] ?sa3a|بالساعة)(?!\p{L})/giu;
const CURRENCY_AT_START = new RegExp(`^\\s*${FOREIGN}`, 'iu');
const CURRENCY_AT_END = new RegExp(`${FOREIGN}\\s*$`, 'iu');
/** What chats put before each message that is copied: "[25/12 10:16] Salma: ", "25/12/2026, 10:16 - Salma: ". */
const CHAT_STAMP = /^(?:\[\d[^\]]{6,20}\]|[\d/]{6,10},? [\d:]{4,8}(?: [AP]M)? -)[^:]{1,40}: /;
const NUMBER_RUN = /\d[\d .-]*/g;
/** "1500-2000" and "1 500 - 2 000" */
const PRICES_WITH_DASHES =
  /^[1-9](?:\d{1,4}|\d{0,2}[ .]\d{3})(?:\s?-\s?[1-9](?:\d{1,4}|\d{0,2}[ .]\d{3})){1,2}[ .-]*$/;

/**
 * Reads a list that was typed as text, one service a line ("Brushing ..... 80 DH"), as rows of names
 * and prices. The marks "/h" and "€" that it leaves make the import refuse such a price.
 */
export function parsePriceListText(text: string): PriceListRows {
  const rows = asciiNumbers(text)
    .split(/\r?\n/)
    .map(readLine)
    .filter((row) => row !== null);
  return [['Prestation', 'Prix'], ...rows];
}

function readLine(source: string): string[] | null {
  const line = collapse(source.replace(INVISIBLE, '').replace(/[|_•·]+/g, ' ')).replace(
    CHAT_STAMP,
    '',
  );
  if (!line || holdsPhone(line)) return null;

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

const holdsPhone = (line: string) =>
  (withoutDurations(line).match(NUMBER_RUN) ?? []).some(
    (run) => run.replace(/[ .-]/g, '').length >= 8 && !PRICES_WITH_DASHES.test(run),
  );

function cleanName(text: string): string {
  const words = text
    .replace(EVERY_HOUR_WORD, ' ')
    .replace(/[.…:=\-–—]{2,}|=|:(?!\d)|\(\s*\)/g, ' ');
  return collapse(words)
    .replace(/^[^\p{L}\p{N}(]+/u, '')
    .replace(/(?<=[\p{L}\p{N}\p{M})'’"%])[^\p{L}\p{N}\p{M})'’"%]+$/u, '');
}

const collapse = (text: string) => text.replace(/\s+/g, ' ').trim();

const countLetters = (text: string) => text.match(/\p{L}/gu)?.length ?? 0;
