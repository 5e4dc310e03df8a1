import type { Locale } from '@/core/domain/types';
import { textTables } from '@/core/i18n/textTables';

const TEXTS = textTables({
  title: { fr: 'Fiche client', ar: 'ملف الزبون', en: 'Client record', es: 'Ficha de cliente' },
  privacy: {
    fr: 'Notes privées du salon et des membres autorisés.',
    ar: 'ملاحظات خاصة بالصالون والأعضاء المصرح لهم.',
    en: 'Private to the salon and authorized staff.',
    es: 'Notas privadas del salón y del personal autorizado.',
  },
  returnOn: {
    fr: 'Retour conseillé',
    ar: 'العودة',
    en: 'Suggested return',
    es: 'Regreso sugerido',
  },
  writtenBy: { fr: 'Écrite par', ar: 'كتبها', en: 'Written by', es: 'Escrito por' },
  correctedBy: { fr: 'corrigée par', ar: 'صححها', en: 'edited by', es: 'editado por' },
  newVisit: {
    fr: 'Noter une visite',
    ar: 'تسجيل زيارة',
    en: 'Record a visit',
    es: 'Registrar una visita',
  },
  service: { fr: 'Prestation', ar: 'الخدمة', en: 'Service', es: 'Servicio' },
  formula: {
    fr: 'Formule et référence de couleur',
    ar: 'التركيبة',
    en: 'Formula',
    es: 'Fórmula',
  },
  products: { fr: 'Produits', ar: 'المنتجات', en: 'Products', es: 'Productos' },
  note: { fr: 'Observations', ar: 'ملاحظات', en: 'Notes', es: 'Notas' },
  returnDay: {
    fr: 'Retour conseillé (AAAA-MM-JJ)',
    ar: 'تاريخ العودة (AAAA-MM-JJ)',
    en: 'Return date (YYYY-MM-DD)',
    es: 'Fecha de regreso (AAAA-MM-DD)',
  },
  badDay: {
    fr: 'Écrivez la date comme 2026-12-10.',
    ar: 'اكتب التاريخ هكذا: \u20662026-12-10\u2069.',
    en: 'Write the date as 2026-12-10.',
    es: 'Escriba la fecha así: 2026-12-10.',
  },
  save: { fr: 'Enregistrer', ar: 'حفظ', en: 'Save', es: 'Guardar' },
  saved: { fr: 'Visite enregistrée', ar: 'تم الحفظ', en: 'Saved', es: 'Guardado' },
});

export const clientRecordText = (locale: Locale) => TEXTS[locale];
