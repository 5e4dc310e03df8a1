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
    fr: 'Cette date n’est pas encore arrivée.',
    ar: 'هذا التاريخ لم يحن بعد.',
    en: 'This date has not come yet.',
    es: 'Esta fecha aún no ha llegado.',
  },
  isPast: {
    fr: 'Cette date est déjà passée.',
    ar: 'هذا التاريخ قد مضى.',
    en: 'This date has already passed.',
    es: 'Esta fecha ya ha pasado.',
  },
});

export const visitFormText = (lang: Locale) => TEXTS[lang];
