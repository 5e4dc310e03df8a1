import type { CatalogService } from '../types';

export const lavageAuto: readonly CatalogService[] = [];
