import type { ProDossier } from '@/core/api/records';

/** Once the team has approved the file, only a refused document opens it again. */
export const documentsLocked = ({
  professional,
  documents,
}: Pick<ProDossier, 'professional' | 'documents'>): boolean =>
  professional.status === 'approved' && documents.every(({ status }) => status !== 'rejected');
