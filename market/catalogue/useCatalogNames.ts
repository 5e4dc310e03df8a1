import { useQuery } from '@tanstack/react-query';

import { MINUTE_MS } from '@/core/domain/instants';

import { catalogueQueries } from './catalogueQueries';
import { useZones } from './useZones';

const staleTime = 10 * MINUTE_MS;

/**
 * Today's names, in the reader's language, for records that keep a copy of the name they were made
 * with. The fallback is that copy, so that nobody reads an id.
 */
export function useCatalogNames() {
  const { data: services } = useQuery({ ...catalogueQueries.services(), staleTime });
  const { data: categories } = useQuery({ ...catalogueQueries.categories(), staleTime });
  const { zones } = useZones();

  const serviceOf = (id: string | null | undefined) => services?.find((row) => row.id === id);
  return {
    service: <Fallback>(serviceId: string | null | undefined, fallback: Fallback) =>
      serviceOf(serviceId)?.name ?? fallback,
    /** Takes the id of a service, not of the category. */
    category: <Fallback>(serviceId: string | null | undefined, fallback: Fallback) => {
      const categoryId = serviceOf(serviceId)?.category_id;
      return categories?.find(({ id }) => id === categoryId)?.name ?? fallback;
    },
    zone: <Fallback>(zoneId: string | null | undefined, fallback: Fallback) =>
      zones.find(({ id }) => id === zoneId)?.name ?? fallback,
  };
}
