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
});

export const visitFormText = (lang: Locale) => TEXTS[lang];
