import { buildPriceImport, type PriceImport } from '@/core/domain/priceList/priceImport';
import { parseCsv } from '@/core/domain/priceList/priceListCsv';
import { parsePriceListText } from '@/core/domain/priceList/priceListText';
import type { Category, Service } from '@/core/domain/types';

/** A pasted price list, from a spreadsheet or written freely. */
export function pastedTable(
  text: string,
  services: readonly Service[],
  categories: readonly Category[],
): PriceImport {
  const table = buildPriceImport(parseCsv(text), services, categories);
  if (table.columns && table.lines.length > 0) return table;
  return buildPriceImport(parsePriceListText(text), services, categories);
}
