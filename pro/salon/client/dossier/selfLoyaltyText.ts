import { textsFor } from '@/core/domain/featureTexts';

const text = {
  fr: 'Vous ne pouvez pas valider votre propre récompense : demandez à un collègue ou au responsable.',
  ar: 'لا يمكنك تأكيد مكافأتك بنفسك: اطلب ذلك من زميل أو من المسؤول.',
  en: 'You cannot confirm your own reward: ask a colleague or the manager.',
  es: 'Usted no puede validar su propia recompensa: pídaselo a un compañero o al responsable.',
};

/** Said to somebody who is also the salon's client. */
export const selfLoyaltyText = (language: string): string => textsFor(text, language);
