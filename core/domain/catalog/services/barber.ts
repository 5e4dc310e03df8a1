import type { CatalogService } from '../types';

export const barber: readonly CatalogService[] = [];
