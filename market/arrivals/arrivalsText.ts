import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'Arrivés, en attente',
    ar: 'وصلوا، في الانتظار',
    en: 'Arrived, waiting',
    es: 'Han llegado, en espera',
  },
  forMember: {
    fr: (member: string) => `Avec ${member}`,
    ar: (member: string) => `مع ${member}`,
    en: (member: string) => `With ${member}`,
    es: (member: string) => `Con ${member}`,
  },
  arrivedAt: {
    fr: (time: string) => `Arrivée ${time}`,
    ar: (time: string) => `الوصول ${time}`,
    en: (time: string) => `Arrived ${time}`,
    es: (time: string) => `Llegada ${time}`,
  },
  take: {
    fr: 'Je le prends',
    ar: 'أنا سأتكفّل به',
    en: 'I’ll take them',
    es: 'Lo atiendo yo',
  },
});

export const arrivalsText = (locale = 'fr') => textsFor(tables, locale);
