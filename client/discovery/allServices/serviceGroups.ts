import { listedServices } from '@/client/discovery/listings/proListingRows';
import type { LocationMode } from '@/market/place/locationMode';
import type { Service } from '@/core/domain/types';

/** The services by category id, in their own order, without technical visits. */
export function serviceGroups(
  services: readonly Service[],
  mode: LocationMode,
): Map<string, Service[]> {
  const groups = new Map<string, Service[]>();
  for (const service of listedServices(services, mode)) {
    const group = groups.get(service.category_id);
    if (group) group.push(service);
    else groups.set(service.category_id, [service]);
  }
  return groups;
}
