import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import type { LocationMode } from '@/market/place/locationMode';
import type { Category, Service } from '@/core/domain/types';

const noCategories: Category[] = [];
const noServices: Service[] = [];

/** The catalogue as the home tab shows it: in salon mode, what can be had in a salon. */
export function useHomeCatalogue(mode: LocationMode) {
  const categories = useQuery(catalogueQueries.categories());
  const popular = useQuery(catalogueQueries.popularServices());
  const services = useQuery(catalogueQueries.services());

  const allCategories = categories.data ?? noCategories;
  const categoryById = useMemo(
    () => new Map(allCategories.map((category) => [category.id, category])),
    [allCategories],
  );
  const shownServices = useMemo(() => {
    const all = services.data ?? noServices;
    return mode === 'salon' ? all.filter(({ salon_available }) => salon_available) : all;
  }, [services.data, mode]);
  const shownCategories = useMemo(() => {
    if (mode === 'home') return allCategories;
    const ids = new Set(shownServices.map(({ category_id }) => category_id));
    return allCategories.filter(({ id }) => ids.has(id));
  }, [allCategories, shownServices, mode]);

  return {
    mode,
    categories,
    popular,
    services,
    allCategories,
    categoryById,
    shownServices,
    shownCategories,
  };
}

export type HomeCatalogue = ReturnType<typeof useHomeCatalogue>;
