import type { CatalogueApi, ServiceFilter } from '@/core/api/contract';
import { matchesServiceSearch } from '@/core/domain/search';
import type { Category, Service } from '@/core/domain/types';
import type { HostedFrame } from '../frame';
import { readAll } from '../readRows';
import { run } from '../run';

export function hostedCatalogue({ db }: HostedFrame): CatalogueApi {
  const activeRows = (table: 'zones' | 'categories') =>
    db.from(table).select().eq('is_active', true).order('sort_order');

  /** Without the services that professionals made for themselves. */
  function services({ categoryId, popular }: ServiceFilter) {
    let query = db
      .from('services')
      .select()
      .eq('is_active', true)
      .is('owner_professional_id', null);
    if (categoryId) query = query.eq('category_id', categoryId);
    if (popular) query = query.eq('is_popular', true);
    return query.order('sort_order').order('id');
  }

  return {
    listZones: () => run(activeRows('zones')),
    listCategories: () => run(activeRows('categories')),
    getService: (id) => run(db.from('services').select().eq('id', id).maybeSingle()),

    listServices: async (filter = {}) => {
      const search = filter.search?.trim();
      if (!search) return readAll(services(filter));
      const categories = await run<Category[]>(activeRows('categories'));
      const byId = new Map(categories.map((category) => [category.id, category]));
      const all = await readAll<Service>(services(filter));
      return all.filter((row) => matchesServiceSearch(row, search, byId.get(row.category_id)));
    },
  };
}
