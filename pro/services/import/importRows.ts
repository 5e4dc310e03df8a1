import type { ServiceOffer } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import {
  priceImportStatus,
  type PriceImportLine,
  type PriceImportStatus,
} from '@/core/domain/priceList/priceImport';
import type { Category, Service } from '@/core/domain/types';
import { centsToDh } from '@/core/i18n/formatting';
import type { SelectOption } from '@/pro/kit';

import { isTitle, TITLE_MAX } from '../offers/cleanTitle';
import type { ImportTexts } from './importText';

/** Before a service's id, for a new offer under that service. */
export const OFFER = 'offer:';

export interface PriceImportRow extends PriceImportLine {
  /** A service's id, `OFFER` and one, or empty for a line that is left out. */
  choice: string;
  /** In dirhams, as typed. */
  priceDh: string;
  checked: boolean;
  /** Of a new offer. */
  title: string;
  /** Why the last save did not take it. */
  refused?: string;
}

export type ServicesById = ReadonlyMap<string, Service>;

export const rowOf = (line: PriceImportLine): PriceImportRow => ({
  ...line,
  choice: line.serviceId ?? '',
  priceDh: line.priceCents === null ? '' : String(centsToDh(line.priceCents)),
  checked: line.status === 'ready',
  title: cutText(line.name, TITLE_MAX),
});

export const isOffer = ({ choice }: Pick<PriceImportRow, 'choice'>): boolean =>
  choice.startsWith(OFFER);

/** The catalogue service, also where the line makes an offer under it. */
export const serviceIdOf = ({ choice }: Pick<PriceImportRow, 'choice'>): string =>
  choice.replace(OFFER, '');

export function priceCentsOf({ priceDh }: Pick<PriceImportRow, 'priceDh'>): number | null {
  // The whole text or nothing: "1,2,3" is no price.
  const cents = Math.round(Number(priceDh.trim().replace(',', '.')) * 100);
  return Number.isFinite(cents) && cents > 0 ? cents : null;
}

export function statusOf(row: PriceImportRow, services: ServicesById): PriceImportStatus {
  if (isOffer(row) && !isTitle(row.title)) return 'no_match';
  return priceImportStatus(priceCentsOf(row), services.get(serviceIdOf(row)));
}

export type RowChanges = Partial<Pick<PriceImportRow, 'choice' | 'priceDh' | 'title' | 'checked'>>;

/** A line that became ready is ticked, unless the change is about the tick itself. */
export function editRow(
  row: PriceImportRow,
  changes: RowChanges,
  services: ServicesById,
): PriceImportRow {
  const edited = { ...row, ...changes, refused: undefined };
  return { ...edited, checked: changes.checked ?? statusOf(edited, services) === 'ready' };
}

export interface RowsToSave {
  rows: readonly PriceImportRow[];
  /** For each line that is left out, the one that has its service already. */
  duplicates: ReadonlyMap<number, number>;
}

/** What is ticked and ready; of two lines with one service, the first. */
export function rowsToSave(rows: readonly PriceImportRow[], services: ServicesById): RowsToSave {
  const claims = new Map<string, number>();
  const duplicates = new Map<number, number>();
  const chosen = rows.filter((row) => {
    if (!row.checked || statusOf(row, services) !== 'ready') return false;
    if (isOffer(row)) return true;
    const claimedBy = claims.get(row.choice);
    if (claimedBy === undefined) claims.set(row.choice, row.line);
    else duplicates.set(row.line, claimedBy);
    return claimedBy === undefined;
  });
  return { rows: chosen, duplicates };
}

/** One that was edited since is another row, and neither saved nor refused. */
export const rowsLeftAfterSave = (
  rows: readonly PriceImportRow[],
  saved: ReadonlySet<PriceImportRow>,
  refusals: ReadonlyMap<PriceImportRow, string>,
): PriceImportRow[] =>
  rows
    .filter((row) => !saved.has(row))
    .map((row) => (refusals.has(row) ? { ...row, refused: refusals.get(row) } : row));

/** The services that may carry an offer of one's own. */
export function offerParentsOf(
  services: readonly Service[],
  categories: readonly Category[],
  mine: ReadonlyMap<string, Pick<ServiceOffer, 'is_active'>>,
): Service[] {
  const open = new Set(categories.filter((one) => one.custom_offers_enabled).map((one) => one.id));
  return services.filter(
    (service) =>
      !service.owner_professional_id &&
      open.has(service.category_id) &&
      mine.get(service.id)?.is_active,
  );
}

export type ImportChoice = SelectOption<string>;

/** Nothing, then what the name resembles, then everything. */
export const importChoices = (
  candidates: PriceImportRow['candidates'],
  services: ServicesById,
  categories: readonly Category[],
  common: readonly ImportChoice[],
  texts: ImportTexts,
): ImportChoice[] => [
  { value: '', label: texts.skip },
  ...candidates.flatMap(({ serviceId }) => {
    const service = services.get(serviceId);
    if (!service) return [];
    const category = categories.find(({ id }) => id === service.category_id)?.name ?? '';
    return [{ value: serviceId, label: `${service.name} · ${category}`, group: texts.suggestions }];
  }),
  ...common,
];

/** The choices that every line has. */
export const commonChoices = (
  services: readonly Service[],
  categories: readonly Category[],
  parents: readonly Service[],
  texts: ImportTexts,
): ImportChoice[] => [
  ...categories.flatMap((category) =>
    services
      .filter((service) => service.category_id === category.id)
      .map((service) => ({ value: service.id, label: service.name, group: category.name })),
  ),
  ...parents.map((service) => ({
    value: OFFER + service.id,
    label: texts.offerOf(service.name),
    group: texts.offerGroup,
  })),
];
