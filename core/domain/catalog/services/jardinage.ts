import type { CatalogService } from '../types';

export const jardinage: readonly CatalogService[] = [];
