import type { ProfessionalKind } from '@/core/domain/types';

/** Whether the professional receives clients at a place of their own. */
export const receivesInSalon = (kind?: ProfessionalKind | null): boolean =>
  kind === 'salon' || kind === 'both';

/** A missing kind counts as "home". */
export const travelsToClients = (kind?: ProfessionalKind | null): boolean => kind !== 'salon';
