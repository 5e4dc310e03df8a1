import type { CatalogService } from '../types';

export const plomberie: readonly CatalogService[] = [];
