import type { CatalogService } from '../types';

export const electricite: readonly CatalogService[] = [];
