import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'Votre carte fidélité',
    ar: 'بطاقة الوفاء الخاصة بك',
    en: 'Your loyalty card',
    es: 'Su tarjeta de fidelidad',
  },
  ready: {
    fr: 'Votre récompense est prête.',
    ar: 'مكافأتك جاهزة.',
    en: 'Your reward is ready.',
    es: 'Su recompensa está lista.',
  },
  progress: {
    fr: (inCycle: number, target: number) => `${inCycle} visite(s) sur ${target}`,
    ar: (inCycle: number, target: number) => `${inCycle} زيارة من ${target}`,
    en: (inCycle: number, target: number) => `${inCycle} of ${target} visits`,
    es: (inCycle: number, target: number) => `${inCycle} de ${target} visitas`,
  },
  onePerDay: {
    fr: 'Une visite compte par jour.',
    ar: 'تُحتسب زيارة واحدة في اليوم.',
    en: 'One visit counts per day.',
    es: 'Cuenta una visita por día.',
  },
});

export const loyaltyCardText = (locale: string) => textsFor(tables, locale);
