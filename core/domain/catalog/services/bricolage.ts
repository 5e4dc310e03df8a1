import type { CatalogService } from '../types';

export const bricolage: readonly CatalogService[] = [];
