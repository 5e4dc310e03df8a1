import type { AdminCatalogueApi } from '@/core/api/contract';
import type { Category, Service, Zone } from '@/core/domain/types';
import type { HostedFrame } from '../frame';
import { readAll } from '../readRows';
import { run } from '../run';
import { saveRecord } from '../saveRecord';

export const hostedAdminCatalogue = ({ db }: HostedFrame): AdminCatalogueApi => ({
  listCategories: () => run(db.from('categories').select().order('sort_order')),
  saveCategory: (record) => saveRecord<Category>(db, 'categories', record),
  listZones: () => run(db.from('zones').select().order('sort_order')),
  saveZone: (record) => saveRecord<Zone>(db, 'zones', record),

  listServices: () =>
    readAll(
      db
        .from('services')
        .select()
        .is('owner_professional_id', null)
        .order('category_id')
        .order('sort_order')
        .order('id'),
    ),
  saveService: async (record) => {
    const service = await saveRecord<Service>(db, 'services', record);
    if (record.id) return service;
    // A new service is offered everywhere.
    const zones = await run<Zone[]>(db.from('zones').select('id').eq('is_active', true));
    const links = zones.map((zone) => ({ service_id: service.id, zone_id: zone.id }));
    if (links.length > 0) await run(db.from('service_zones').insert(links));
    return service;
  },
});
