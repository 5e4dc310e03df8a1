import { useQuery } from '@tanstack/react-query';

import { MINUTE_MS } from '@/core/domain/instants';
import type { Service } from '@/core/domain/types';

import { catalogueQueries } from './catalogueQueries';

/** For the pieces that propose a technical visit: they read the list rarely, and show no error. */
export const visitCatalogue = () => ({
  ...catalogueQueries.services(),
  staleTime: 10 * MINUTE_MS,
});

/** The technical visit that a service's category offers, if it has one. */
export function useCategoryVisit(
  service: Pick<Service, 'category_id'> | null | undefined,
): Service | undefined {
  const { data: services } = useQuery({ ...visitCatalogue(), enabled: Boolean(service) });
  return service
    ? services?.find(
        (other) => other.is_technical_visit && other.category_id === service.category_id,
      )
    : undefined;
}
