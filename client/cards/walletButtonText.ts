import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  add: {
    fr: 'Ajouter à Apple Wallet',
    ar: 'إضافة إلى Apple Wallet',
    en: 'Add to Apple Wallet',
    es: 'Añadir a Apple Wallet',
  },
  hint: {
    fr: 'Votre carte fidélité dans le téléphone : les tampons se mettent à jour tout seuls.',
    ar: 'بطاقة الوفاء في هاتفك: تُحدَّث الأختام تلقائيًا.',
    en: 'Your loyalty card in your phone: stamps update by themselves.',
    es: 'Su tarjeta de fidelidad en el teléfono: los sellos se actualizan solos.',
  },
  fallback: {
    fr: 'Impossible d’ouvrir Apple Wallet. Réessayez.',
    ar: 'تعذّر فتح Apple Wallet. حاول مرة أخرى.',
    en: 'Apple Wallet could not be opened. Try again.',
    es: 'No se pudo abrir Apple Wallet. Inténtelo de nuevo.',
  },
  errors: {
    WALLET_UNAVAILABLE: {
      fr: 'Apple Wallet n’est pas encore disponible pour cette carte.',
      ar: 'Apple Wallet غير متاح بعد لهذه البطاقة.',
      en: 'Apple Wallet is not available for this card yet.',
      es: 'Apple Wallet todavía no está disponible para esta tarjeta.',
    },
    NOT_FOUND: {
      fr: 'Cette carte est introuvable.',
      ar: 'هذه البطاقة غير موجودة.',
      en: 'This card could not be found.',
      es: 'No se encontró esta tarjeta.',
    },
  },
});

export const walletButtonText = (locale: string) => textsFor(tables, locale);
