import { type PriceListRows, withoutTrailingEmptyRows } from '@/core/domain/priceList/priceListCsv';
import { unzipEntries } from '@/core/domain/priceList/zip';

export const XLSX_MAX_ROW = 2000;
const MAX_COLUMNS = 50;

const SHARED_STRINGS = 'xl/sharedStrings.xml';
const FIRST_SHEET = 'xl/worksheets/sheet1.xml';

/** The first sheet of an Excel workbook. Fails with "XLSX_INVALID" or "XLSX_TOO_BIG". */
export async function parseXlsx(bytes: Uint8Array): Promise<PriceListRows> {
  const parts = await unzipEntries(
    bytes,
    (name) => name === SHARED_STRINGS || name === FIRST_SHEET,
  );
  const sheet = parts.get(FIRST_SHEET);
  if (sheet === undefined) throw new Error('XLSX_INVALID');
  const shared = [...elements(parts.get(SHARED_STRINGS) ?? '', 'si')].map(({ content }) =>
    joinedTexts(content),
  );

  const rows: PriceListRows = [];
  for (const { tag, content } of elements(sheet, 'row')) {
    const number = Number(/^\d+$/.exec(attribute(tag, 'r'))?.[0] ?? rows.length + 1);
    if (number < 1 || number > XLSX_MAX_ROW) break;
    if (number <= rows.length) continue;
    while (rows.length < number - 1) rows.push([]);
    rows.push(readRow(content, shared));
  }
  return withoutTrailingEmptyRows(rows);
}

function readRow(xml: string, shared: readonly string[]): string[] {
  const cells: string[] = [];
  let next = 0;
  for (const { tag, content } of elements(xml, 'c')) {
    const column = columnNumber(attribute(tag, 'r')) ?? next;
    next = Math.max(next, column + 1);
    if (column >= MAX_COLUMNS) continue;
    while (cells.length < column) cells.push('');
    cells[column] = readCell(attribute(tag, 't'), content, shared).trim();
  }
  return cells.some(Boolean) ? cells : [];
}

function readCell(type: string, content: string, shared: readonly string[]): string {
  if (type === 'inlineStr') return joinedTexts(content);
  const value = decodeXml(elements(content, 'v').next().value?.content ?? '');
  if (type === 's') return (value && shared[Number(value)]) || '';
  return ['str', 'e', 'b'].includes(type) ? value : tidyNumber(value);
}

/** Programs store 150 as "149.99999999999997" or "1.5E+2". */
function tidyNumber(text: string): string {
  if (!/e|\.\d{3}/i.test(text)) return text;
  // Fifteen digits are what a spreadsheet keeps; the rest is noise that could tip the rounding.
  const rounded = Math.round(Number((Number(text) * 100).toPrecision(15))) / 100;
  return Number.isFinite(rounded) ? String(rounded) : text;
}

/** "A1" is 0, "AX7" is 49. */
function columnNumber(reference: string): number | undefined {
  const letters = /^([A-Z]+)\d+$/.exec(reference)?.[1];
  if (!letters) return undefined;
  return letters.split('').reduce((sum, letter) => sum * 26 + letter.charCodeAt(0) - 64, 0) - 1;
}

const joinedTexts = (xml: string) =>
  [...elements(xml, 't')].map(({ content }) => decodeXml(content)).join('');

const ENTITIES = new Map([
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['amp', '&'],
]);

function decodeXml(xml: string): string {
  return xml
    .replace(/<[^<>]*>/g, '')
    .replace(/&(?:#(\d+)|(lt|gt|quot|apos|amp));/g, (written, code?: string, name?: string) =>
      name ? (ENTITIES.get(name) ?? written) : characterOf(Number(code), written),
    );
}

/** A reference to no character stays as it is written. */
function characterOf(code: number, written: string): string {
  const isSurrogate = code >= 0xd800 && code <= 0xdfff;
  return code > 0 && code <= 0x10ffff && !isSurrogate ? String.fromCodePoint(code) : written;
}

const OPENING = {
  si: /<si(?=[\s/>])[^<>]*>/g,
  row: /<row(?=[\s/>])[^<>]*>/g,
  c: /<c(?=[\s/>])[^<>]*>/g,
  v: /<v(?=[\s/>])[^<>]*>/g,
  t: /<t(?=[\s/>])[^<>]*>/g,
};

/**
 * The elements of one name, in order; none of these ever holds another of its own name. One pattern
 * for a whole element would search a broken file to its end again and again.
 */
function* elements(
  xml: string,
  name: keyof typeof OPENING,
): Generator<{ tag: string; content: string }, undefined> {
  const opening = OPENING[name];
  const closing = `</${name}>`;
  let at = 0;
  for (;;) {
    opening.lastIndex = at;
    const tag = opening.exec(xml)?.[0];
    if (tag === undefined) return;
    const start = opening.lastIndex;
    const end = tag.endsWith('/>') ? start : xml.indexOf(closing, start);
    if (end < 0) return;
    at = end;
    yield { tag, content: xml.slice(start, end) };
  }
}

const ATTRIBUTE = {
  r: /\sr\s*=\s*(["'])(.*?)\1/,
  t: /\st\s*=\s*(["'])(.*?)\1/,
};

const attribute = (tag: string, name: keyof typeof ATTRIBUTE) =>
  ATTRIBUTE[name].exec(tag)?.[2] ?? '';
