import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts, Locale } from '@/core/domain/types';

/** What the backend writes down itself, always in French. */
const ownReasons: readonly FeatureTexts<string>[] = [
  {
    fr: 'Refusée par le professionnel',
    ar: 'رفضه المهني',
    en: 'Declined by the professional',
    es: 'Rechazada por el profesional',
  },
  {
    fr: 'Annulée par le client',
    ar: 'ألغاه الزبون',
    en: 'Cancelled by the client',
    es: 'Cancelada por el cliente',
  },
  {
    fr: 'Demande expirée sans réponse du professionnel',
    ar: 'انتهت مدة الطلب دون رد من المهني',
    en: 'The request expired without an answer from the professional',
    es: 'La solicitud caducó sin respuesta del profesional',
  },
  { fr: 'Compte supprimé', ar: 'حُذف الحساب', en: 'Account deleted', es: 'Cuenta eliminada' },
];

/** Why a booking came to nothing; people's own words stay as they wrote them. */
export function reasonText(reason: string, locale: Locale): string {
  const own = ownReasons.find(({ fr }) => fr === reason);
  return own ? textsFor(own, locale) : reason;
}
