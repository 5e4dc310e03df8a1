import type { CatalogService } from '../types';

export const onglerie: readonly CatalogService[] = [];
