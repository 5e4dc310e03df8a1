import { brand } from '@/core/domain/brand';
import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts } from '@/core/domain/types';

export type TripRole = 'professional' | 'customer';

export const SHARING_TITLE = brand.name;

/** What the phone shows for as long as it shares its position. */
export const SHARING_BODY: FeatureTexts<Record<TripRole, string>> = {
  fr: {
    customer: 'Position partagée avec votre professionnel jusqu’à votre arrivée.',
    professional: 'Position partagée avec votre client jusqu’à votre arrivée.',
  },
  ar: {
    customer: 'يتم مشاركة موقعك مع المهني إلى حين وصولك.',
    professional: 'يتم مشاركة موقعك مع الزبون إلى حين وصولك.',
  },
  en: {
    customer: 'Location shared with your professional until you arrive.',
    professional: 'Location shared with your client until you arrive.',
  },
  es: {
    customer: 'Ubicación compartida con su profesional hasta su llegada.',
    professional: 'Ubicación compartida con su cliente hasta su llegada.',
  },
};

export const sharingBody = (locale: string, role: TripRole): string =>
  textsFor(SHARING_BODY, locale)[role];
