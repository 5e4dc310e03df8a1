import { useZoneName } from '@/market/catalogue/useZoneName';

import { useCatalogServices } from './proReads';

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
  const { data: services } = useCatalogServices();
  const zoneName = useZoneName();
  const serviceOf = (id: string) => services?.find((service) => service.id === id);

  return {
    serviceName: (row) => serviceOf(row.service_id)?.name ?? row.service_name,
    zoneName,
    isVisit: (serviceId) => serviceOf(serviceId)?.is_technical_visit ?? false,
  };
}
