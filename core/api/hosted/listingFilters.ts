import type { Professional } from '@/core/api/records';
import type { Zone } from '@/core/domain/types';
import type { HostedFrame } from './frame';
import { chunksOf, readAll, readByIds } from './readRows';
import { run } from './run';

/** The most that the server checks in one call. */
const LISTABLE_IDS = 500;

type Pro = Pick<Professional, 'id' | 'salon_zone_id'>;
type ZoneLink = { professional_id: string; zone_id: string };

/** Each filter answers the ids of the professionals that pass it. */
export function createListingFilters({ db, rpc }: HostedFrame) {
  const idsOf = (pros: readonly Pro[]) => pros.map(({ id }) => id);

  async function inZone(pros: readonly Pro[], zoneId: string): Promise<Set<string>> {
    const links = await readByIds<ZoneLink>(idsOf(pros), (ids) =>
      run(
        db
          .from('professional_zones')
          .select('professional_id')
          .eq('zone_id', zoneId)
          .in('professional_id', ids),
      ),
    );
    return new Set(links.map((link) => link.professional_id));
  }

  /** By the zone of the salon, else by the first zone served. */
  async function inCity(pros: readonly Pro[], city: string): Promise<Set<string>> {
    if (pros.length === 0) return new Set();
    const [zones, links] = await Promise.all([
      run<Zone[]>(db.from('zones').select('id,city,sort_order,slug')),
      readByIds<ZoneLink>(idsOf(pros), (ids) =>
        readAll(
          db
            .from('professional_zones')
            .select('professional_id,zone_id')
            .in('professional_id', ids)
            .order('professional_id')
            .order('zone_id'),
        ),
      ),
    ]);
    zones.sort((a, b) => a.sort_order - b.sort_order || (a.slug < b.slug ? -1 : 1));
    const served = new Set(links.map((link) => `${link.professional_id} ${link.zone_id}`));
    const cityOf = ({ id, salon_zone_id }: Pro) =>
      zones.find((zone) => zone.id === salon_zone_id)?.city ||
      zones.find((zone) => served.has(`${id} ${zone.id}`))?.city;
    return new Set(idsOf(pros.filter((pro) => cityOf(pro) === city)));
  }

  async function hiddenFromListings(ids: readonly string[]): Promise<Set<string>> {
    const unique = [...new Set(ids)];
    const hidden = await Promise.all(
      unique.map((id) => rpc('pro_hidden_from_listings', { p_id: id }).catch(() => false)),
    );
    return new Set(unique.filter((_, index) => hidden[index] === true));
  }

  async function listablePros(ids: readonly string[]): Promise<Set<string>> {
    const unique = [...new Set(ids)];
    try {
      const listable = await Promise.all(
        chunksOf(unique, LISTABLE_IDS).map((some) =>
          rpc<string[]>('listable_pros', { p_ids: some }),
        ),
      );
      return new Set(listable.flat());
    } catch {
      const hidden = await hiddenFromListings(unique);
      return new Set(unique.filter((id) => !hidden.has(id)));
    }
  }

  return { inZone, inCity, hiddenFromListings, listablePros };
}
