import { useQuery } from '@tanstack/react-query';

import { catalogueQueries } from '@/client';
import { MINUTE_MS } from '@/core/domain/instants';

import { proQueries } from './proQueries';

const staleTime = 10 * MINUTE_MS;

/** The professional's own file. */
export const useDossier = () => useQuery(proQueries.dossier());

export const useProBookings = () => useQuery(proQueries.bookings());

/** Without the services that professionals made themselves. */
export const useCatalogServices = () => useQuery({ ...catalogueQueries.services(), staleTime });

export const useCatalogCategories = () => useQuery({ ...catalogueQueries.categories(), staleTime });
