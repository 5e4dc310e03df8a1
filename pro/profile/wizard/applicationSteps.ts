import type { ProDossier, Profile } from '@/core/api/records';
import { receivesInSalon, travelsToClients } from '@/core/domain/professionalKind';

export type Step = 1 | 2 | 3;

/** Of the three steps, in their order. */
export type StepsDone = readonly [about: boolean, where: boolean, verification: boolean];

const isName = (name: string | null | undefined): boolean => (name ?? '').trim().length >= 2;

/** What of the application is stored; nothing that is only typed counts. */
export function stepsDone(dossier: ProDossier, profile: Profile): StepsDone {
  const { professional, services, documents, zone_ids } = dossier;
  const { kind, salon_address_line1, salon_latitude, salon_zone_id } = professional;
  const isPlaced =
    Boolean(salon_address_line1) && typeof salon_latitude === 'number' && Boolean(salon_zone_id);
  return [
    isName(profile.first_name) &&
      isName(profile.last_name) &&
      isName(professional.display_name) &&
      Boolean(dossier.private?.phone) &&
      services.some((offer) => offer.is_active),
    (!receivesInSalon(kind) || isPlaced) && (!travelsToClients(kind) || zone_ids.length > 0),
    documents.some(({ doc_type, status }) => doc_type === 'identity' && status !== 'rejected'),
  ];
}

/** The step to go on with. */
export const nextStep = ([about, where]: StepsDone): Step => (!about ? 1 : !where ? 2 : 3);
