import type { CatalogService } from '../types';

export const climElectromenager: readonly CatalogService[] = [];
