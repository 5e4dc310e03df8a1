import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'QR Wallet',
    ar: 'رمز QR للمحفظة',
    en: 'Wallet QR',
    es: 'QR de Wallet',
  },
  body: {
    fr: 'À afficher au salon. Le client le scanne avec son iPhone : sa carte de fidélité s’ajoute à Apple Wallet, sans compte et sans application.',
    ar: 'اعرضه في الصالون. يمسحه الزبون بهاتفه فتُضاف بطاقة الوفاء الخاصة به إلى Apple Wallet، دون حساب ودون تطبيق.',
    en: 'Display it in the salon. The client scans it with their iPhone: their loyalty card is added to Apple Wallet, with no account and no app.',
    es: 'Muéstrelo en el salón. El cliente lo escanea con su iPhone: su tarjeta de fidelidad se añade a Apple Wallet, sin cuenta y sin aplicación.',
  },
  alt: {
    fr: 'QR code de la carte de fidélité du salon',
    ar: 'رمز QR لبطاقة وفاء الصالون',
    en: 'QR code of the salon’s loyalty card',
    es: 'Código QR de la tarjeta de fidelidad del salón',
  },
  share: {
    fr: 'Partager ou imprimer',
    ar: 'مشاركة أو طباعة',
    en: 'Share or print',
    es: 'Compartir o imprimir',
  },
  shareText: {
    fr: (name: string, link: string) =>
      `${name} : ajoutez notre carte de fidélité à votre téléphone. ${link}`,
    ar: (name: string, link: string) => `${name}: أضف بطاقة الوفاء الخاصة بنا إلى هاتفك. ${link}`,
    en: (name: string, link: string) => `${name}: add our loyalty card to your phone. ${link}`,
    es: (name: string, link: string) =>
      `${name}: añada nuestra tarjeta de fidelidad a su teléfono. ${link}`,
  },
  renew: {
    fr: 'Créer un nouveau QR',
    ar: 'إنشاء رمز QR جديد',
    en: 'Create a new QR',
    es: 'Crear un nuevo QR',
  },
  renewHelp: {
    fr: 'L’ancien QR cesse de marcher : à faire seulement si un QR imprimé a été copié ou perdu.',
    ar: 'يتوقف الرمز القديم عن العمل: لا تفعل ذلك إلا إذا نُسخ رمز مطبوع أو ضاع.',
    en: 'The old QR stops working: only do this if a printed QR was copied or lost.',
    es: 'El QR anterior deja de funcionar: hágalo solo si se copió o se perdió un QR impreso.',
  },
  renewConfirm: {
    fr: 'Créer un nouveau QR ? L’ancien, déjà imprimé, ne marchera plus.',
    ar: 'إنشاء رمز QR جديد؟ الرمز القديم المطبوع لن يعمل بعد الآن.',
    en: 'Create a new QR? The old, already printed one will stop working.',
    es: '¿Crear un nuevo QR? El anterior, ya impreso, dejará de funcionar.',
  },
  renewed: {
    fr: 'Nouveau QR créé : imprimez-le et remplacez l’ancien.',
    ar: 'تم إنشاء رمز جديد: اطبعه وضعه مكان القديم.',
    en: 'New QR created: print it and replace the old one.',
    es: 'Nuevo QR creado: imprímalo y sustituya el anterior.',
  },
  cancel: {
    fr: 'Annuler',
    ar: 'إلغاء',
    en: 'Cancel',
    es: 'Cancelar',
  },
  loyaltyOff: {
    fr: 'Votre fidélité n’est pas activée : tant qu’elle ne l’est pas, la page dira à vos clients que la carte n’est pas encore disponible.',
    ar: 'برنامج الوفاء غير مفعّل: ما دام كذلك، ستخبر الصفحةُ زبناءك أن البطاقة غير متاحة بعد.',
    en: 'Your loyalty program is turned off: until it is on, the page will tell your clients the card is not available yet.',
    es: 'Su programa de fidelidad no está activado: mientras no lo esté, la página dirá a sus clientes que la tarjeta aún no está disponible.',
  },
  loadError: {
    fr: 'Impossible de charger le QR Wallet. Réessayez.',
    ar: 'تعذّر تحميل رمز QR للمحفظة. حاول مرة أخرى.',
    en: 'The Wallet QR could not be loaded. Try again.',
    es: 'No se pudo cargar el QR de Wallet. Inténtelo de nuevo.',
  },
});

export const walletQrText = (locale: string) => textsFor(tables, locale);
