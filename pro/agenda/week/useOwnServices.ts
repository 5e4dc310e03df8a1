import { useMemo } from 'react';

import {
  proServiceOptions,
  useCatalogCategories,
  useCatalogServices,
  useDossier,
  type ProServiceOption,
} from '@/pro/kit';

/** What the professional offers, as choices; none until it is known. */
export function useOwnServices(): ProServiceOption[] {
  const offers = useDossier().data?.services;
  const services = useCatalogServices().data;
  const categories = useCatalogCategories().data;
  return useMemo(
    () => (offers && services ? proServiceOptions(offers, services, categories ?? []) : []),
    [offers, services, categories],
  );
}
