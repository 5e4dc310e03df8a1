import { defineTexts } from './defineTexts';

export const privacy = defineTexts({
  title: {
    fr: 'Confidentialité',
    ar: 'الخصوصية',
    en: 'Privacy',
    es: 'Privacidad',
  },
  intro: {
    fr: 'Résumé de l’usage de vos données. Le texte complet est dans la politique de confidentialité.',
    ar: 'ملخص لاستعمال بياناتك. النص الكامل موجود في سياسة الخصوصية.',
    en: 'A summary of how your data is used. The full text is in the privacy policy.',
    es: 'Resumen del uso de sus datos. El texto completo está en la política de privacidad.',
  },
  p1Title: {
    fr: 'Données collectées',
    ar: 'البيانات التي نجمعها',
    en: 'Data we collect',
    es: 'Datos recogidos',
  },
  p1: {
    fr: 'Identité, téléphone, e-mail, adresses d’intervention et historique de réservations, nécessaires au service.',
    ar: 'الهوية والهاتف والبريد الإلكتروني وعناوين الخدمة وسجل الحجوزات، وهي ضرورية لتقديم الخدمة.',
    en: 'Identity, phone, email, service addresses and booking history, all needed for the service.',
    es: 'Identidad, teléfono, correo, direcciones de los servicios e historial de reservas, necesarios para el servicio.',
  },
  p2Title: {
    fr: 'Partage avec les professionnels',
    ar: 'ما نشاركه مع المهنيين',
    en: 'Sharing with professionals',
    es: 'Datos compartidos con los profesionales',
  },
  p2: {
    fr: 'Votre adresse précise n’est communiquée au professionnel qu’après acceptation de votre demande. Votre numéro de téléphone ne lui est jamais communiqué : vous échangez par la messagerie et les appels de Kavo.',
    ar: 'لا يتلقى المهني عنوانك الدقيق إلا بعد قبول طلبك. ولا يتلقى رقم هاتفك أبدًا: تتواصلان عبر رسائل Kavo ومكالماته.',
    en: 'The professional only gets your exact address after accepting your request. They never get your phone number: you talk through Kavo messages and calls.',
    es: 'El profesional solo recibe su dirección exacta tras aceptar su solicitud. Nunca recibe su número de teléfono: se comunican por los mensajes y las llamadas de Kavo.',
  },
  p3Title: {
    fr: 'Vos droits',
    ar: 'حقوقك',
    en: 'Your rights',
    es: 'Sus derechos',
  },
  p3: {
    fr: 'Vous pouvez demander l’accès ou la rectification de vos données auprès de l’assistance, et supprimer votre compte à tout moment dans Paramètres.',
    ar: 'يمكنك أن تطلب من خدمة المساعدة الاطلاع على بياناتك أو تصحيحها، وأن تحذف حسابك في أي وقت من الإعدادات.',
    en: 'You can ask support for access to your data or for corrections, and delete your account at any time in Settings.',
    es: 'Puede pedir al soporte el acceso a sus datos o su rectificación, y eliminar su cuenta en cualquier momento en Ajustes.',
  },
  documents: {
    fr: 'Documents',
    ar: 'الوثائق',
    en: 'Documents',
    es: 'Documentos',
  },
  readPolicy: {
    fr: 'Politique de confidentialité',
    ar: 'سياسة الخصوصية',
    en: 'Privacy policy',
    es: 'Política de privacidad',
  },
  readTerms: {
    fr: 'Conditions d’utilisation',
    ar: 'شروط الاستخدام',
    en: 'Terms of use',
    es: 'Condiciones de uso',
  },
  referenceNote: {
    fr: 'Ces documents sont rédigés en français ; le texte de référence est le texte français.',
    ar: 'هذه الوثائق متوفرة بالعربية والفرنسية؛ النص المرجعي هو النص الفرنسي.',
    en: 'This is a translation. The French version prevails.',
    es: 'Esto es una traducción. Prevalece la versión francesa.',
  },
});
