import type { ProDossier } from '@/core/api/records';
import type { Category, Service } from '@/core/domain/types';
import { Disclosure, Panel, usePro, type Flash } from '@/pro/kit';

import { allowsRecurrence, placeStatus } from './serviceList';
import { ServiceRow } from './ServiceRow';

export interface CategoryPanelProps {
  category: Category;
  /** Of this category. */
  services: readonly Service[];
  dossier: ProDossier;
  flash: Flash;
}

export function CategoryPanel({ category, services, dossier, flash }: CategoryPanelProps) {
  const { tx } = usePro();
  const offerOf = (service: Service) =>
    dossier.services.find((offer) => offer.service_id === service.id);
  const offered = services.filter((service) => offerOf(service)?.is_active).length;
  return (
    <Panel>
      <Disclosure
        title={category.name}
        subtitle={offered > 0 ? tx.services.offered(offered) : undefined}
        initiallyOpen={offered > 0}
      >
        {services.map((service) => (
          <ServiceRow
            key={service.id}
            service={service}
            offer={offerOf(service)}
            recurrence={allowsRecurrence(category)}
            place={placeStatus(service, category, dossier.professional)}
            flash={flash}
          />
        ))}
      </Disclosure>
    </Panel>
  );
}
