import { defineTexts } from './defineTexts';

export const waitlist = defineTexts({
  title: {
    fr: 'Ce jour est complet',
    ar: 'هذا اليوم محجوز بالكامل',
    en: 'This day is full',
    es: 'Este día está completo',
  },
  body: {
    fr: 'Nous vous prévenons dès qu’une place se libère ce jour-là. Le premier qui réserve l’obtient.',
    ar: 'نخبرك فور توفر مكان في ذلك اليوم. أول من يحجز يحصل عليه.',
    en: 'We will notify you as soon as a place opens up that day. The first to book gets it.',
    es: 'Le avisamos en cuanto quede un hueco ese día. Será para quien reserve primero.',
  },
  allDay: {
    fr: 'Toute la journée',
    ar: 'طوال اليوم',
    en: 'All day',
    es: 'Todo el día',
  },
  morning: {
    fr: 'Matin',
    ar: 'الصباح',
    en: 'Morning',
    es: 'Mañana',
  },
  afternoon: {
    fr: 'Après-midi',
    ar: 'بعد الظهر',
    en: 'Afternoon',
    es: 'Tarde',
  },
  join: {
    fr: 'Me prévenir si une place se libère',
    ar: 'أخبرني إذا توفر مكان',
    en: 'Notify me if a place opens',
    es: 'Avisarme si queda un hueco',
  },
  joined: {
    fr: 'C’est noté : nous vous préviendrons si une place se libère le {date}.',
    ar: 'تم: سنخبرك إذا توفر مكان يوم {date}.',
    en: 'Done: we will notify you if a place opens up on {date}.',
    es: 'Anotado: le avisaremos si queda un hueco el {date}.',
  },
  leave: {
    fr: 'Ne plus me prévenir',
    ar: 'لا تخبرني بعد الآن',
    en: 'Stop notifying me',
    es: 'Dejar de avisarme',
  },
});
