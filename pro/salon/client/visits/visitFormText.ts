import type { Locale } from '@/core/domain/types';
import { textTables } from '@/core/i18n/textTables';

const TEXTS = textTables({
  today: { fr: 'Aujourd’hui', ar: 'اليوم', en: 'Today', es: 'Hoy' },
  yesterday: { fr: 'Hier', ar: 'أمس', en: 'Yesterday', es: 'Ayer' },
  weeks: {
    fr: (count: number) => `Dans ${count} semaines`,
    ar: (count: number) => (count === 2 ? 'بعد أسبوعين' : `بعد ${count} أسابيع`),
    en: (count: number) => `In ${count} weeks`,
    es: (count: number) => `En ${count} semanas`,
  },
  notYet: {
    fr: 'Cette date est à venir.',
    ar: 'هذا التاريخ في المستقبل.',
    en: 'This date is in the future.',
    es: 'Esta fecha es futura.',
  },
  isPast: {
    fr: 'Cette date est déjà passée.',
    ar: 'هذا التاريخ قد مضى.',
    en: 'This date is in the past.',
    es: 'Esta fecha ya ha pasado.',
  },
});

export const visitFormText = (lang: Locale) => TEXTS[lang];
