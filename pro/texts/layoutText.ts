import { textsFor } from '@/core/domain/featureTexts';

import { textTables } from '@/core/i18n/textTables';

/** Short labels that several screens share. */
export const LAYOUT_TEXTS = textTables({
  declareCta: {
    fr: 'Déclarer mes espèces',
    ar: 'التصريح بمبالغي النقدية',
    en: 'Declare my cash',
    es: 'Declarar mi efectivo',
  },
  walkInAsk: {
    fr: 'Un client sans rendez-vous ?',
    ar: 'زبون بلا موعد؟',
    en: 'A client without an appointment?',
    es: '¿Un cliente sin cita?',
  },
  walkInShort: {
    fr: 'Notez la prestation et le prix.',
    ar: 'سجّل الخدمة والثمن.',
    en: 'Note the service and the price.',
    es: 'Anote el servicio y el precio.',
  },
  add: { fr: 'Ajouter', ar: 'إضافة', en: 'Add', es: 'Añadir' },
  close: { fr: 'Fermer', ar: 'إغلاق', en: 'Close', es: 'Cerrar' },
  today: { fr: 'Aujourd’hui', ar: 'اليوم', en: 'Today', es: 'Hoy' },
  details: {
    fr: 'Détail de la journée',
    ar: 'تفاصيل اليوم',
    en: 'Day details',
    es: 'Detalle del día',
  },
  learnMore: { fr: 'En savoir plus', ar: 'اعرف المزيد', en: 'Learn more', es: 'Saber más' },
  priceRuleShort: {
    fr: 'Vous fixez votre prix dans la fourchette indiquée.',
    ar: 'تحدد ثمنك ضمن المجال المبين.',
    en: 'You set your price within the range shown.',
    es: 'Fija su precio dentro del rango indicado.',
  },
  myServices: { fr: 'Mes prestations', ar: 'خدماتي', en: 'My services', es: 'Mis servicios' },
  teamPeople: { fr: 'Les personnes', ar: 'الأشخاص', en: 'People', es: 'Las personas' },
  receiptPrice: {
    fr: 'Prix de la prestation',
    ar: 'ثمن الخدمة',
    en: 'Service price',
    es: 'Precio del servicio',
  },
});

export const layoutText = (locale = 'fr') => textsFor(LAYOUT_TEXTS, locale);
