import { useQuery } from '@tanstack/react-query';

import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { MINUTE_MS } from '@/core/domain/instants';

import { proQueries } from './proQueries';

const staleTime = 10 * MINUTE_MS;
const POLL_MS = 30_000;

/** The professional's own file. */
export const useDossier = () => useQuery(proQueries.dossier());

/** The professional's bookings; `live` for a screen on which a client's step must appear by itself. */
export const useProBookings = ({ live = false }: { live?: boolean } = {}) =>
  useQuery({ ...proQueries.bookings(), refetchInterval: live && POLL_MS });

/** Without the services that professionals made themselves. */
export const useCatalogServices = () => useQuery({ ...catalogueQueries.services(), staleTime });

export const useCatalogCategories = () => useQuery({ ...catalogueQueries.categories(), staleTime });
