import type { Locale } from '@/core/domain/types';

/** Of the screen that the team's leads to. */
export const journalTitle: Readonly<Record<Locale, string>> = {
  fr: 'Journal d’activité',
  ar: 'سجل النشاط',
  en: 'Activity log',
  es: 'Registro de actividad',
};
