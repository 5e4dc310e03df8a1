/*
 * Lists and saves the categories, services and zones of the demo store for the whole staff. Saves
 * pass the guard's id and some preset fields to `upsert`.
 */
import type { AdminCatalogueApi } from '@/core/api/contract';
import { DEFAULT_CITY } from '@/core/domain/cities';
import type { DemoFrame } from '../frame';
import { clone } from '../store/rows';
import { upsert } from '../store/upsert';

export function demoAdminCatalogue({ store, reviewerId }: DemoFrame): AdminCatalogueApi {
  // Keeps the staff check in one place for all three lists. The spread turns the readonly rows
  // into an ordinary array.
  const read = <Row>(rows: readonly Row[]): Row[] => {
    reviewerId();
    return clone([...rows]);
  };
  return {
    listCategories: async () => read(store.categories),
    listServices: async () => read(store.services),
    listZones: async () => read(store.zones),
    saveCategory: async (record) =>
      upsert(store, reviewerId(), 'categories', store.categories, record, { image_path: null }),
    saveService: async (record) =>
      upsert(store, reviewerId(), 'services', store.services, record, { sort_order: 99 }),
    saveZone: async (record) =>
      upsert(store, reviewerId(), 'zones', store.zones, record, {
        city: DEFAULT_CITY,
        sort_order: 99,
      }),
  };
}
