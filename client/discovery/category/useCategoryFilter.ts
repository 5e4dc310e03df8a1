import { useMemo, useState } from 'react';

import type { Category, Service } from '@/core/domain/types';
import { matchesServiceSearch } from '@/core/domain/search';
import { useSettledValue } from '@/client/discovery/explore/settledSearch';

interface Filter {
  /** As typed. */
  text: string;
  /** The one service that the list is narrowed to. */
  serviceId: string | null;
}

/** What the client looks for within a category. */
export function useCategoryFilter(
  services: readonly Service[],
  category: Category | undefined,
  firstServiceId: string | null,
) {
  const [filter, setFilter] = useState<Filter>({ text: '', serviceId: firstServiceId });
  // Each set of services is a question to the backend: not one for every letter.
  const settled = useSettledValue(filter);
  const query = settled.text.trim();

  const shown = useMemo(() => {
    if (settled.serviceId) return services.filter(({ id }) => id === settled.serviceId);
    return query
      ? services.filter((service) => matchesServiceSearch(service, query, category))
      : services;
  }, [services, settled.serviceId, query, category]);

  const selectedName = services.find(({ id }) => id === filter.serviceId)?.name;
  const edit = (text: string) => {
    // One letter less than the whole name empties the field: nobody wants to delete them all.
    const isShortened = selectedName !== undefined && text.length < selectedName.length;
    setFilter({ text: isShortened ? '' : text, serviceId: null });
  };

  return {
    shown,
    query,
    isNarrowed: query !== '' || settled.serviceId !== null,
    field: { value: selectedName ?? filter.text, onChange: edit },
  };
}
