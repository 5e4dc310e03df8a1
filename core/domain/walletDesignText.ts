/*
 * Holds the words of the card design screen in French, Arabic, English and Spanish, and hands out
 * one language's set. A caller passes a locale to `walletDesignText`, which leaves the choice to
 * `textsFor`; a locale without texts, such as "de", gets the French ones. Entries are plain
 * strings except `founderNo`, which takes the number to show.
 */
import { textsFor } from '@/core/domain/featureTexts';
import type { FeatureTexts } from '@/core/domain/types';

/**
 * The contract between the screen and its translations: a key added here must be given in each
 * language below before the code compiles.
 */
export interface WalletDesignTexts {
  demoOnly: string;
  title: string;
  founder: string;
  /**
   * A function, because the mark before the number differs by language: 12 gives "N° 12" in French
   * and "No. 12" in English. The value is inserted as it comes, without grouping or local digits,
   * and a string is accepted too.
   */
  founderNo: (n: number | string) => string;
  founderHelp: string;
  normal: string;
  /**
   * Tells the salon that cards already added by clients change as well, so this wording holds only
   * while a saved choice also reaches those cards.
   */
  help: string;
  save: string;
  saved: string;
  /**
   * For a design that the salon may not use. It differs from `error`, which asks the user to try
   * again: repeating the choice would not help here.
   */
  locked: string;
  error: string;
  loading: string;
  back: string;
  /**
   * The label of the arrival code; `wallet` below names the other QR code, so the two must stay
   * easy to tell apart in every language.
   */
  arrival: string;
  wallet: string;
}

/**
 * The French set doubles as the fallback for unknown locales. Design names are not here: they
 * belong to the themes themselves.
 */
const texts: FeatureTexts<WalletDesignTexts> = {
  fr: {
    demoOnly: 'Disponible sur un vrai compte : la démonstration ne montre pas les designs.',
    title: 'Design de la carte',
    founder: 'Kavo Founder',
    founderNo: (n) => `N° ${n}`,
    founderHelp: 'Votre collection exclusive, à vie.',
    normal: 'Les autres designs',
    help: 'Choisissez l’apparence de la carte de fidélité de vos clients dans Apple Wallet. Les cartes déjà ajoutées par vos clients changent aussi.',
    save: 'Enregistrer',
    saved: 'Design enregistré.',
    locked: 'Ce design n’est pas disponible.',
    error: 'Le design n’a pas été enregistré. Réessayez.',
    loading: 'Chargement des designs…',
    back: 'Retour',
    arrival: 'QR d’arrivée',
    wallet: 'QR Wallet',
  },
  ar: {
    demoOnly: 'متاح على حساب حقيقي: لا تعرض النسخة التجريبية التصاميم.',
    title: 'تصميم البطاقة',
    founder: 'Kavo Founder',
    // The number follows the Arabic word in the string; its place on screen is left to the text
    // direction.
    founderNo: (n) => `رقم ${n}`,
    founderHelp: 'مجموعتك الحصرية، مدى الحياة.',
    normal: 'التصاميم الأخرى',
    help: 'اختر شكل بطاقة الوفاء التي يراها زبناؤك في Apple Wallet. تتغير أيضًا البطاقات التي سبق أن أضافها زبناؤك.',
    save: 'حفظ',
    saved: 'تم حفظ التصميم.',
    locked: 'هذا التصميم غير متاح.',
    error: 'لم يُحفظ التصميم. أعد المحاولة.',
    loading: 'جارٍ تحميل التصاميم…',
    back: 'رجوع',
    arrival: 'رمز QR للوصول',
    wallet: 'رمز Apple Wallet',
  },
  en: {
    demoOnly: 'Available on a real account: the demo does not show the designs.',
    title: 'Card design',
    founder: 'Kavo Founder',
    founderNo: (n) => `No. ${n}`,
    founderHelp: 'Your exclusive collection, for life.',
    normal: 'Other designs',
    help: 'Choose how your clients’ loyalty card looks in Apple Wallet. Cards that your clients have already added change too.',
    save: 'Save',
    saved: 'Design saved.',
    locked: 'This design is not available.',
    error: 'The design was not saved. Try again.',
    loading: 'Loading designs…',
    back: 'Back',
    arrival: 'Arrival QR code',
    wallet: 'Wallet QR code',
  },
  es: {
    demoOnly: 'Disponible en una cuenta real: la demostración no muestra los diseños.',
    title: 'Diseño de la tarjeta',
    founder: 'Kavo Founder',
    founderNo: (n) => `N.º ${n}`,
    founderHelp: 'Su colección exclusiva, para siempre.',
    normal: 'Los demás diseños',
    help: 'Elija el aspecto de la tarjeta de fidelidad de sus clientes en Apple Wallet. Las tarjetas que sus clientes ya han añadido también cambian.',
    save: 'Guardar',
    saved: 'Diseño guardado.',
    locked: 'Este diseño no está disponible.',
    error: 'El diseño no se ha guardado. Inténtelo de nuevo.',
    loading: 'Cargando los diseños…',
    back: 'Atrás',
    arrival: 'QR de llegada',
    wallet: 'QR Wallet',
  },
};

/** The screen on which a salon chooses its card's design. */
export const walletDesignText = (locale: string): WalletDesignTexts => textsFor(texts, locale);
