import type { CatalogueApi } from '@/core/api/contract';
import { matchesServiceSearch } from '@/core/domain/search';
import type { DemoFrame } from '../frame';
import { clone } from '../store/rows';

const bySortOrder = (a: { sort_order: number }, b: { sort_order: number }) =>
  a.sort_order - b.sort_order;

export const demoCatalogue = ({ store }: DemoFrame): CatalogueApi => ({
  listZones: async () => clone(store.zones.filter((row) => row.is_active).sort(bySortOrder)),
  listCategories: async () =>
    clone(store.categories.filter((row) => row.is_active).sort(bySortOrder)),

  listServices: async ({ categoryId, popular, search = '' } = {}) => {
    const categories = new Map(store.categories.map((row) => [row.id, row]));
    return clone(
      store.services.filter(
        (service) =>
          service.is_active &&
          !service.owner_professional_id &&
          (!categoryId || service.category_id === categoryId) &&
          (!popular || service.is_popular) &&
          matchesServiceSearch(service, search, categories.get(service.category_id)),
      ),
    );
  },

  getService: async (id) =>
    clone(store.services.find((row) => row.id === id && row.is_active) ?? null),
});
