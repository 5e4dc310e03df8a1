export const DEFAULT_PAGE_SIZE = 50;
export const MAX_PAGE_SIZE = 100;

export interface PageRequest {
  /** Counts from 1. */
  page?: number;
  pageSize?: number;
}

export interface PageBounds {
  page: number;
  pageSize: number;
  /** Positions of the first and last row, counted from 0, both included. */
  from: number;
  to: number;
}

export interface Page<Row> {
  rows: Row[];
  total: number;
  page: number;
  pageSize: number;
  pages: number;
}

export function pageBounds(request: PageRequest = {}): PageBounds {
  const wantedSize = Number.isNaN(request.pageSize) ? undefined : request.pageSize;
  const pageSize = Math.min(
    MAX_PAGE_SIZE,
    Math.max(1, Math.floor(wantedSize ?? DEFAULT_PAGE_SIZE)),
  );
  const wantedPage = Number.isFinite(request.page) ? (request.page ?? 1) : 1;
  const page = Math.max(1, Math.floor(wantedPage));
  return { page, pageSize, from: (page - 1) * pageSize, to: page * pageSize - 1 };
}

export const toPage = <Row>(
  rows: Row[],
  total: number,
  page: number,
  pageSize: number,
): Page<Row> => ({ rows, total, page, pageSize, pages: Math.max(1, Math.ceil(total / pageSize)) });

/** A search text without the characters that mean something in the backend's filters. */
export const searchTerm = (text?: string | null): string =>
  (text ?? '')
    .replace(/[,()%*_\\"']/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()
    .slice(0, 80);
