import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const MY_QR_TEXTS = textTables({
  title: { fr: 'Mes QR codes', ar: 'رموز QR الخاصة بي', en: 'My QR codes', es: 'Mis códigos QR' },
  arrival: { fr: 'Arrivée', ar: 'الوصول', en: 'Arrival', es: 'Llegada' },
  wallet: { fr: 'Wallet', ar: 'المحفظة', en: 'Wallet', es: 'Wallet' },
  help: {
    fr: 'À poser à l’accueil : arrivée et carte Wallet.',
    ar: 'للعرض عند الاستقبال: الوصول وبطاقة المحفظة.',
    en: 'Place at reception: arrival and Wallet card.',
    es: 'Para colocar en recepción: llegada y tarjeta Wallet.',
  },
  showPrint: {
    fr: 'Afficher / Imprimer',
    ar: 'عرض / طباعة',
    en: 'Show / Print',
    es: 'Mostrar / Imprimir',
  },
  walletClosed: {
    fr: 'Apple Wallet n’est pas encore ouvert pour vous : le QR Wallet fonctionnera dès qu’il le sera.',
    ar: 'المحفظة غير مفتوحة لك بعد: سيعمل رمز QR الخاص بها بمجرد فتحها.',
    en: 'Apple Wallet is not open for you yet: the Wallet QR will work as soon as it is.',
    es: 'Apple Wallet todavía no está abierto para usted: el QR de Wallet funcionará en cuanto lo esté.',
  },
  loyaltyOff: {
    fr: 'Votre fidélité est coupée : la page du QR Wallet dira à vos clients que la carte n’est pas encore disponible.',
    ar: 'برنامج الوفاء متوقف: ستخبر صفحةُ رمز المحفظة زبناءك أن البطاقة غير متاحة بعد.',
    en: 'Your loyalty program is turned off: the Wallet QR page will tell your clients the card is not available yet.',
    es: 'Su programa de fidelidad está desactivado: la página del QR de Wallet dirá a sus clientes que la tarjeta aún no está disponible.',
  },
  hubTitle: {
    fr: 'Mes QR codes et liens',
    ar: 'رموز QR والروابط',
    en: 'My QR codes and links',
    es: 'Mis códigos QR y enlaces',
  },
  hubHelp: {
    fr: 'Votre lien de réservation et le QR d’arrivée à poser à l’accueil.',
    ar: 'رابط الحجز ورمز QR للوصول الذي يوضع عند الاستقبال.',
    en: 'Your booking link and the arrival QR code to place at reception.',
    es: 'Su enlace de reserva y el QR de llegada para colocar en recepción.',
  },
  counter: {
    fr: 'À poser à l’accueil',
    ar: 'للعرض عند الاستقبال',
    en: 'To place at reception',
    es: 'Para colocar en recepción',
  },
  arrivalRow: {
    fr: 'QR d’arrivée',
    ar: 'رمز QR للوصول',
    en: 'Arrival QR',
    es: 'QR de llegada',
  },
  walletRow: {
    fr: 'QR Wallet (carte fidélité)',
    ar: 'رمز QR للمحفظة (بطاقة الوفاء)',
    en: 'Wallet QR (loyalty card)',
    es: 'QR de Wallet (tarjeta de fidelidad)',
  },
  loyaltyCard: {
    fr: 'Ma carte fidélité',
    ar: 'بطاقة الوفاء الخاصة بي',
    en: 'My loyalty card',
    es: 'Mi tarjeta de fidelidad',
  },
  design: {
    fr: 'Design de la carte',
    ar: 'تصميم البطاقة',
    en: 'Card design',
    es: 'Diseño de la tarjeta',
  },
});

/** Of the salon's QR codes: in the menu, on their own pages and beside the loyalty card. */
export const myQrText = (locale: string): (typeof MY_QR_TEXTS)['fr'] =>
  textsFor(MY_QR_TEXTS, locale);
