import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'Mes cartes client',
    ar: 'بطاقاتي لدى الصالونات',
    en: 'My client cards',
    es: 'Mis tarjetas de cliente',
  },
  eyebrow: {
    fr: 'KAVO · CLIENT',
    ar: 'Kavo · الزبون',
    en: 'KAVO · CLIENT',
    es: 'KAVO · CLIENTE',
  },
  body: {
    fr: 'Votre carte pour être reconnu au salon, sans partager votre numéro.',
    ar: 'بطاقتك للتعرف عليك في الصالون، دون مشاركة رقمك.',
    en: 'Let your salon recognize you without sharing your phone number.',
    es: 'Su salón le reconoce sin compartir su número de teléfono.',
  },
  added: {
    fr: 'Carte ajoutée à votre compte.',
    ar: 'أُضيفت البطاقة إلى حسابك.',
    en: 'Card added to your account.',
    es: 'Tarjeta añadida a su cuenta.',
  },
  visits: {
    fr: 'visites',
    ar: 'زيارات',
    en: 'visits',
    es: 'visitas',
  },
  photos: {
    fr: 'Photos privées du salon : vous pouvez retirer votre accord à tout moment.',
    ar: 'الصور الخاصة بالصالون: يمكنك سحب موافقتك في أي وقت.',
    en: 'Private salon photos: you can withdraw your consent at any time.',
    es: 'Fotos privadas del salón: puede retirar su consentimiento en cualquier momento.',
  },
  photosOff: {
    fr: 'Retirer mon accord pour les photos',
    ar: 'سحب الموافقة على الصور',
    en: 'Withdraw photo consent',
    es: 'Retirar mi consentimiento para las fotos',
  },
  photosOn: {
    fr: 'Autoriser les photos dans ma fiche',
    ar: 'السماح بصوري في ملفي',
    en: 'Allow photos in my record',
    es: 'Permitir fotos en mi ficha',
  },
  none: {
    fr: 'Votre carte apparaît après votre premier rendez-vous confirmé.',
    ar: 'ستظهر بطاقتك بعد تأكيد أول موعد.',
    en: 'Your card appears after your first confirmed appointment.',
    es: 'Su tarjeta aparece tras su primera cita confirmada.',
  },
  preferences: {
    fr: 'Offres du salon et anniversaire',
    ar: 'عروض الصالون وتهنئة عيد الميلاد',
    en: 'Salon offers and birthday greetings',
    es: 'Ofertas del salón y cumpleaños',
  },
  preferencesHelp: {
    fr: 'Facultatif, distinct des rappels de rendez-vous. Aucune année de naissance demandée.',
    ar: 'اختياري، منفصل عن تذكير المواعيد. لا نطلب سنة الميلاد.',
    en: 'Optional and separate from appointment reminders. No birth year required.',
    es: 'Opcional e independiente de los recordatorios de cita. No se pide el año de nacimiento.',
  },
  birthday: {
    fr: 'Mois-jour (MM-JJ), facultatif',
    ar: 'الشهر-اليوم (MM-JJ)، اختياري',
    en: 'Month-day (MM-DD), optional',
    es: 'Mes-día (MM-DD), opcional',
  },
  updateBirthday: {
    fr: 'Mettre à jour ma date',
    ar: 'تحديث التاريخ',
    en: 'Update birthday',
    es: 'Actualizar mi fecha',
  },
  birthdayFormat: {
    fr: 'Format attendu : 11-10',
    ar: 'الصيغة: \u206611-10\u2069',
    en: 'Use MM-DD, e.g. 11-10',
    es: 'Formato MM-DD, p. ej. 11-10',
  },
});

export const clientCardsText = (locale: string) => textsFor(tables, locale);
