import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'Ma carte fidélité',
    ar: 'بطاقة الوفاء',
    en: 'My loyalty card',
    es: 'Mi tarjeta de fidelidad',
  },
  invalid: {
    fr: 'Ce lien de carte n’est pas valide. Demandez au salon de scanner à nouveau son QR.',
    ar: 'رابط البطاقة غير صالح. اطلب من الصالون مسح رمز QR من جديد.',
    en: 'This card link is not valid. Ask the salon to scan its QR code again.',
    es: 'Este enlace de tarjeta no es válido. Pida al salón que escanee de nuevo su código QR.',
  },
  failed: {
    fr: 'La carte n’a pas pu être ajoutée. Réessayez dans un instant.',
    ar: 'تعذّرت إضافة البطاقة. حاول مرة أخرى بعد قليل.',
    en: 'The card could not be added. Please try again in a moment.',
    es: 'No se pudo añadir la tarjeta. Vuelva a intentarlo en un momento.',
  },
  retry: {
    fr: 'Réessayer',
    ar: 'إعادة المحاولة',
    en: 'Try again',
    es: 'Reintentar',
  },
  cards: {
    fr: 'Mes cartes',
    ar: 'بطاقاتي',
    en: 'My cards',
    es: 'Mis tarjetas',
  },
});

export const cardLinkText = (locale: string) => textsFor(tables, locale);
