import type { Locale } from '@/core/domain/types';

/** What every reader of a price list gives: rows of cell texts, an empty row having no cells. */
export type PriceListRows = string[][];

const BYTE_ORDER_MARK = '\ufeff';

export function parseCsv(text: string): PriceListRows {
  const source = text.startsWith(BYTE_ORDER_MARK) ? text.slice(1) : text;
  const delimiter = guessDelimiter(source);
  const rows: PriceListRows = [];
  let cells: string[] = [];
  let cell = '';
  let isBlank = true;
  let isQuoted = false;

  const endCell = () => {
    cells.push(cell.trim());
    cell = '';
    isBlank = true;
  };
  const endRow = () => {
    endCell();
    rows.push(cells.some(Boolean) ? cells : []);
    cells = [];
  };

  for (let index = 0; index < source.length; index += 1) {
    const character = source.charAt(index);
    if (character === '"' && isQuoted && source.charAt(index + 1) === '"') {
      cell += character;
      isBlank = false;
      index += 1;
    } else if (character === '"' && isQuoted) {
      isQuoted = false;
    } else if (character === '"' && isBlank) {
      isQuoted = true;
      cell = '';
    } else if (isQuoted) {
      cell += character;
      isBlank &&= !character.trim();
    } else if (character === delimiter) {
      endCell();
    } else if (character === '\n') {
      endRow();
    } else if (character !== '\r') {
      cell += character;
      isBlank &&= !character.trim();
    }
  }
  if (cell || cells.length > 0) endRow();
  return withoutTrailingEmptyRows(rows);
}

export function withoutTrailingEmptyRows(rows: PriceListRows): PriceListRows {
  let end = rows.length;
  while (end > 0 && rows[end - 1]?.length === 0) end -= 1;
  return rows.slice(0, end);
}

/** The one that the first line uses most, quoted texts left aside. */
function guessDelimiter(text: string): string {
  const lineEnd = text.indexOf('\n');
  const firstLine = lineEnd < 0 ? text : text.slice(0, lineEnd);
  const counts = new Map([
    [';', 0],
    [',', 0],
    ['\t', 0],
  ]);
  let isQuoted = false;
  for (const character of firstLine) {
    if (character === '"') isQuoted = !isQuoted;
    const count = isQuoted ? undefined : counts.get(character);
    if (count !== undefined) counts.set(character, count + 1);
  }
  return [...counts].reduce((best, next) => (next[1] > best[1] ? next : best))[0];
}

export interface PriceListItem {
  name: string;
  priceCents: number;
  durationMin?: number | null;
}

/** A list to fill in and import again, in the layout that `parseCsv` reads. */
export function priceImportTemplate(
  items: readonly PriceListItem[],
  locale: Locale = 'fr',
): string {
  const header =
    locale === 'ar' ? 'الخدمة;الثمن (درهم);المدة (دقيقة)' : 'Prestation;Prix (DH);Durée (min)';
  const lines = items.map(({ name, priceCents, durationMin }) =>
    [
      /[;"\n]/.test(name) ? `"${name.replace(/"/g, '""')}"` : name,
      String(priceCents / 100).replace('.', ','),
      durationMin || '',
    ].join(';'),
  );
  return BYTE_ORDER_MARK + [header, ...lines].map((line) => `${line}\r\n`).join('');
}
