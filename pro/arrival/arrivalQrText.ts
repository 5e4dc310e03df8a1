import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const tables = textTables({
  title: {
    fr: 'QR d’arrivée du salon',
    ar: 'رمز QR لوصول الزبناء',
    en: 'Salon arrival QR code',
    es: 'Código QR de llegada del salón',
  },
  body: {
    fr: 'À afficher à l’entrée. Le client le scanne en arrivant : le professionnel qui s’occupe de lui est prévenu dès qu’il est libre, et ouvre sa fiche d’un geste.',
    ar: 'ضعه عند المدخل. يمسحه الزبون عند وصوله: يُخبَر المهني المكلّف به حين يصبح متاحًا، ويفتح بطاقته بلمسة واحدة.',
    en: 'Display it at the entrance. Clients scan it when they arrive: the professional looking after them is told as soon as they are free and opens their file in one tap.',
    es: 'Colóquelo en la entrada. El cliente lo escanea al llegar: el profesional que lo atiende recibe el aviso en cuanto queda libre y abre su ficha con un toque.',
  },
  alt: {
    fr: 'QR code d’arrivée du salon',
    ar: 'رمز QR لوصول الزبناء إلى الصالون',
    en: 'Salon arrival QR code',
    es: 'Código QR de llegada del salón',
  },
  share: {
    fr: 'Partager ou imprimer',
    ar: 'مشاركة أو طباعة',
    en: 'Share or print',
    es: 'Compartir o imprimir',
  },
  shareText: {
    fr: (name: string, link: string) => `${name} : scannez en arrivant au salon. ${link}`,
    ar: (name: string, link: string) => `${name}: امسح الرمز عند وصولك إلى الصالون. ${link}`,
    en: (name: string, link: string) => `${name}: scan when you arrive at the salon. ${link}`,
    es: (name: string, link: string) => `${name}: escanee al llegar al salón. ${link}`,
  },
  renew: {
    fr: 'Créer un nouveau QR',
    ar: 'إنشاء رمز QR جديد',
    en: 'Create a new QR code',
    es: 'Crear un código QR nuevo',
  },
  renewHelp: {
    fr: 'L’ancien QR cesse de marcher : à faire seulement si un QR imprimé a été copié ou perdu.',
    ar: 'يتوقف الرمز القديم عن العمل: لا تفعل ذلك إلا إذا نُسخ رمز مطبوع أو ضاع.',
    en: 'The old QR code stops working: only do this if a printed code was copied or lost.',
    es: 'El código anterior deja de funcionar: hágalo solo si un código impreso se ha copiado o perdido.',
  },
  renewConfirm: {
    fr: 'Créer un nouveau QR ? L’ancien, déjà imprimé, ne marchera plus.',
    ar: 'إنشاء رمز QR جديد؟ الرمز القديم المطبوع لن يعمل بعد الآن.',
    en: 'Create a new QR code? The old printed one will stop working.',
    es: '¿Crear un código QR nuevo? El anterior, ya impreso, dejará de funcionar.',
  },
  renewed: {
    fr: 'Nouveau QR créé : imprimez-le et remplacez l’ancien.',
    ar: 'تم إنشاء رمز جديد: اطبعه وضعه مكان القديم.',
    en: 'New QR code created: print it and replace the old one.',
    es: 'Nuevo código creado: imprímalo y sustituya el anterior.',
  },
  cancel: {
    fr: 'Annuler',
    ar: 'إلغاء',
    en: 'Cancel',
    es: 'Cancelar',
  },
});

export const arrivalQrText = (locale: string) => textsFor(tables, locale);
