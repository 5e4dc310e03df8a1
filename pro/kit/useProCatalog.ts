import { queryOptions, useQuery } from '@tanstack/react-query';

import { rawApi } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';
import { localizeZone } from '@/core/i18n/localizedContent';

import { useCatalogServices } from './proReads';

/** With their French names, which bookings keep copies of. */
const rawZones = () =>
  queryOptions({
    queryKey: ['zones', 'raw'],
    queryFn: () => rawApi.listZones(),
    staleTime: 10 * MINUTE_MS,
  });

interface NamedService {
  service_id: string;
  service_name: string;
}

export interface ProCatalog {
  serviceName: (row: NamedService) => string;
  /** Takes the name that a booking keeps. */
  zoneName: (name: string) => string;
  /** Whether the service is a technical visit. */
  isVisit: (serviceId: string) => boolean;
}

/** Today's names in the reader's language; else those that the booking was made with. */
export function useProCatalog(): ProCatalog {
  const { locale } = useI18n();
  const { data: services } = useCatalogServices();
  const { data: zones } = useQuery(rawZones());
  const serviceOf = (id: string) => services?.find((service) => service.id === id);

  return {
    serviceName: (row) => serviceOf(row.service_id)?.name ?? row.service_name,
    zoneName: (name) => {
      const zone = zones?.find((row) => row.name === name);
      return zone ? localizeZone(zone, locale).name : name;
    },
    isVisit: (serviceId) => serviceOf(serviceId)?.is_technical_visit ?? false,
  };
}
