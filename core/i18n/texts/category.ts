import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const category = defineTexts({
  services: { fr: 'Prestations', ar: 'الخدمات', en: 'Services', es: 'Servicios' },
  empty: {
    fr: 'Aucune prestation disponible dans cette catégorie pour le moment.',
    ar: 'لا توجد خدمة متاحة في هذه الفئة حاليًا.',
    en: 'No services are available in this category yet.',
    es: 'No hay servicios disponibles en esta categoría por ahora.',
  },
  soonTitle: {
    fr: 'Les premiers professionnels arrivent bientôt',
    ar: 'أوائل المهنيين قادمون قريبًا',
    en: 'The first professionals are coming soon',
    es: 'Los primeros profesionales llegan pronto',
  },
  soonBody: {
    fr: 'Nous sélectionnons en ce moment les premiers professionnels de cette catégorie à {city}.',
    ar: 'نختار حاليًا أوائل المهنيين في هذه الفئة في {city}.',
    en: 'We are currently selecting the first professionals for this category in {city}.',
    es: 'Estamos seleccionando a los primeros profesionales de esta categoría en {city}.',
  },
  notifyMe: { fr: 'Me prévenir', ar: 'أخبرني', en: 'Notify me', es: 'Avisarme' },
  notifyOn: {
    fr: 'C’est noté : nous vous prévenons dès l’arrivée du premier pro.',
    ar: 'تم التسجيل: سنخبرك فور وصول أول مهني.',
    en: 'Noted: we’ll let you know as soon as the first pro arrives.',
    es: 'Anotado: le avisaremos en cuanto llegue el primer profesional.',
  },
  notifyOff: {
    fr: 'Ne plus me prévenir',
    ar: 'لا تخبرني بعد الآن',
    en: 'Stop notifying me',
    es: 'Dejar de avisarme',
  },
  proHint: {
    fr: 'Vous êtes professionnel ? Compte → Devenir professionnel.',
    ar: 'أنت مهني؟ الحساب ← كن مهنيًا.',
    en: 'Are you a professional? Account → Become a professional.',
    es: '¿Es usted profesional? Cuenta → Hacerse profesional.',
  },
});
