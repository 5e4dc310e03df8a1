import type { CatalogService } from '../types';

export const beauteFemmes: readonly CatalogService[] = [];
