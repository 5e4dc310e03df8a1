import type { ProDossier } from '@/core/api/records';
import { receivesInSalon, travelsToClients } from '@/core/domain/professionalKind';

export interface ApplicationPart {
  part: 'services' | 'place' | 'zones' | 'identity';
  isDone: boolean;
}

type File = Pick<ProDossier, 'services' | 'zone_ids'> & {
  professional: Pick<ProDossier['professional'], 'kind' | 'salon_address_line1'>;
  documents: readonly Pick<ProDossier['documents'][number], 'doc_type' | 'status'>[];
};

/** What an application needs from this kind of professional, and what of it is there. */
export function applicationParts({
  professional,
  services,
  zone_ids,
  documents,
}: File): ApplicationPart[] {
  const { kind, salon_address_line1 } = professional;
  const hasIdentity = documents.some(
    ({ doc_type, status }) => doc_type === 'identity' && status !== 'rejected',
  );
  return [
    { part: 'services', isDone: services.some(({ is_active }) => is_active) },
    ...(receivesInSalon(kind)
      ? [{ part: 'place', isDone: Boolean(salon_address_line1) } as const]
      : []),
    ...(travelsToClients(kind) ? [{ part: 'zones', isDone: zone_ids.length > 0 } as const] : []),
    { part: 'identity', isDone: hasIdentity },
  ];
}
