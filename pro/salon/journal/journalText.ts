import { textTables } from '@/core/i18n/textTables';

import { journalLine } from './journalLine';

/** By language. */
export const journalTexts = textTables({
  title: {
    fr: 'Journal d’activité',
    ar: 'سجل النشاط',
    en: 'Activity log',
    es: 'Registro de actividad',
  },
  sub: {
    fr: 'Qui a fait quoi, et quand : équipe, rendez-vous, absences, fiches clients, caisse. Visible par vous seul.',
    ar: 'من فعل ماذا ومتى: الفريق والمواعيد والغيابات وملفات الزبناء والصندوق. لا يراه غيرك.',
    en: 'Who did what, and when: team, appointments, absences, client records, cash register. Visible only to you.',
    es: 'Quién hizo qué y cuándo: equipo, citas, ausencias, fichas de clientes, caja. Solo lo ve usted.',
  },
  more: { fr: 'Plus ancien →', ar: 'الأقدم ←', en: 'Older →', es: 'Más antiguo →' },
  back: { fr: 'Équipe', ar: 'الفريق', en: 'Team', es: 'Equipo' },
  /** One entry as a sentence. */
  line: {
    fr: journalLine('fr'),
    ar: journalLine('ar'),
    en: journalLine('en'),
    es: journalLine('es'),
  },
});

export type JournalTexts = (typeof journalTexts)['fr'];

/** Nothing for a language that the journal does not speak. */
export const journalText = (lang: string): JournalTexts | undefined =>
  Object.hasOwn(journalTexts, lang) ? journalTexts[lang as keyof typeof journalTexts] : undefined;
