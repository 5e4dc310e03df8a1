import type { CatalogService } from '../types';

export const menage: readonly CatalogService[] = [];
