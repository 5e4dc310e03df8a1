import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

export const MORE_TEXTS = textTables({
  needNames: {
    fr: 'Prénom et nom : 2 lettres au moins.',
    ar: 'الاسم والنسب: حرفان على الأقل.',
    en: 'First and last name: at least 2 letters.',
    es: 'Nombre y apellidos: 2 letras como mínimo.',
  },
  needPhone: {
    fr: 'Numéro de téléphone invalide.',
    ar: 'رقم الهاتف غير صالح.',
    en: 'Invalid phone number.',
    es: 'Número de teléfono no válido.',
  },
  needSalonName: {
    fr: 'Nom du salon : 2 lettres au moins.',
    ar: 'اسم الصالون: حرفان على الأقل.',
    en: 'Salon name: at least 2 letters.',
    es: 'Nombre del salón: 2 letras como mínimo.',
  },
  needAddress: {
    fr: 'Adresse du salon : 3 caractères au moins, et un repère sur la carte.',
    ar: 'عنوان الصالون: 3 أحرف على الأقل، وعلامة على الخريطة.',
    en: 'Salon address: at least 3 characters, and a pin on the map.',
    es: 'Dirección del salón: 3 caracteres como mínimo y una marca en el mapa.',
  },
  needPoint: {
    fr: 'Placez votre point de départ sur la carte.',
    ar: 'ضع نقطة انطلاقك على الخريطة.',
    en: 'Place your starting point on the map.',
    es: 'Sitúe su punto de salida en el mapa.',
  },
  needZones: {
    fr: 'Aucun quartier couvert : agrandissez la distance ou déplacez le point.',
    ar: 'لا يوجد أي حي مغطى: وسّع المسافة أو حرّك النقطة.',
    en: 'No area covered: increase the distance or move the point.',
    es: 'Ningún barrio cubierto: amplíe la distancia o mueva el punto.',
  },
  needLegal: {
    fr: 'Nom complet : 2 lettres au moins.',
    ar: 'الاسم الكامل: حرفان على الأقل.',
    en: 'Full name: at least 2 letters.',
    es: 'Nombre completo: 2 letras como mínimo.',
  },
  salonTitle: {
    fr: 'Où se trouve votre salon ?',
    ar: 'أين يوجد صالونك؟',
    en: 'Where is your salon?',
    es: '¿Dónde está su salón?',
  },
  salonAddress: {
    fr: 'Adresse du salon',
    ar: 'عنوان الصالون',
    en: 'Salon address',
    es: 'Dirección del salón',
  },
  salonDetails: {
    fr: 'Repère (facultatif)',
    ar: 'علامة مميزة (اختياري)',
    en: 'Landmark (optional)',
    es: 'Referencia (opcional)',
  },
  salonDetailsPh: {
    fr: 'Étage, enseigne, à côté de…',
    ar: 'الطابق، اللافتة، بجانب…',
    en: 'Floor, sign, next to…',
    es: 'Piso, letrero, al lado de…',
  },
  saveSalon: {
    fr: 'Enregistrer le salon',
    ar: 'حفظ الصالون',
    en: 'Save the salon',
    es: 'Guardar el salón',
  },
  s4: {
    fr: 'Où vous déplacez-vous ?',
    ar: 'أين تتنقل؟',
    en: 'Where do you travel?',
    es: '¿A dónde se desplaza?',
  },
  baseTitle: {
    fr: 'Point de départ',
    ar: 'نقطة الانطلاق',
    en: 'Starting point',
    es: 'Punto de salida',
  },
  baseHint: {
    fr: 'D’où partez-vous ? Les quartiers couverts sont calculés à partir de ce point.',
    ar: 'من أين تنطلق؟ تُحسب الأحياء المغطاة انطلاقًا من هذه النقطة.',
    en: 'Where do you leave from? Covered areas are computed from this point.',
    es: '¿Desde dónde sale? Los barrios cubiertos se calculan a partir de este punto.',
  },
  radius: {
    fr: 'Distance maximale',
    ar: 'أقصى مسافة',
    en: 'Maximum distance',
    es: 'Distancia máxima',
  },
  km: {
    fr: (n: number) => `${n} km`,
    ar: (n: number) => `${n} كم`,
    en: (n: number) => `${n} km`,
    es: (n: number) => `${n} km`,
  },
  covered: {
    fr: 'Quartiers couverts',
    ar: 'الأحياء المغطاة',
    en: 'Covered areas',
    es: 'Barrios cubiertos',
  },
  none: {
    fr: 'Aucun quartier dans cette distance.',
    ar: 'لا يوجد أي حي في هذه المسافة.',
    en: 'No area within this distance.',
    es: 'Ningún barrio a esta distancia.',
  },
  privacy: {
    fr: 'Ce point n’est jamais montré aux clients.',
    ar: 'لا تظهر هذه النقطة للزبناء أبدًا.',
    en: 'This point is never shown to clients.',
    es: 'Este punto nunca se muestra a los clientes.',
  },
  open: { fr: 'Toucher pour voir', ar: 'اضغط للعرض', en: 'Tap to see', es: 'Tocar para ver' },
  close: { fr: 'Fermer', ar: 'إغلاق', en: 'Close', es: 'Cerrar' },
  cameraDenied: {
    fr: 'L’appareil photo est refusé : choisissez une photo, ou autorisez-le dans Réglages › Kavo.',
    ar: 'الكاميرا مرفوضة: اختر صورة، أو اسمح بها في الإعدادات › Kavo.',
    en: 'Camera access is denied: choose a photo, or allow it in Settings › Kavo.',
    es: 'La cámara está denegada: elija una foto o permítala en Ajustes › Kavo.',
  },
  alertTitle: {
    fr: 'Comment voulez-vous être prévenu de vos demandes ?',
    ar: 'كيف تريد أن تتوصل بطلباتك؟',
    en: 'How do you want to be told about your requests?',
    es: '¿Cómo quiere que le avisemos de sus solicitudes?',
  },
  alertBody: {
    fr: 'Indispensable pour apparaître aux clients : sans moyen d’être prévenu, vous manqueriez leurs réservations. Activez au moins un des moyens ci-dessous.',
    ar: 'ضروري لتظهر للزبناء: بدون وسيلة للتنبيه ستفوتك حجوزاتهم. فعّل وسيلة واحدة على الأقل من الوسائل أسفله.',
    en: 'Essential to appear to clients: without a way to be alerted, you would miss their bookings. Turn on at least one of the options below.',
    es: 'Imprescindible para aparecer a los clientes: sin un medio de aviso, perdería sus reservas. Active al menos uno de los medios de abajo.',
  },
  alertApp: {
    fr: 'Notifications de l’application Kavo',
    ar: 'إشعارات تطبيق Kavo',
    en: 'Kavo app notifications',
    es: 'Notificaciones de la app Kavo',
  },
  alertWeb: {
    fr: 'Notifications de ce navigateur',
    ar: 'إشعارات هذا المتصفح',
    en: 'This browser’s notifications',
    es: 'Notificaciones de este navegador',
  },
  alertEmail: {
    fr: 'E-mail confirmé par code',
    ar: 'بريد إلكتروني مؤكَّد بالرمز',
    en: 'Email confirmed by code',
    es: 'Correo confirmado con código',
  },
  on: { fr: 'activé', ar: 'مفعّل', en: 'on', es: 'activado' },
  off: { fr: 'pas activé', ar: 'غير مفعّل', en: 'off', es: 'no activado' },
  inApp: {
    fr: 'Vous êtes dans l’application : acceptez les notifications quand le téléphone le demande (ou dans Réglages → Kavo → Notifications), puis revenez sur cette page.',
    ar: 'أنت داخل التطبيق: وافق على الإشعارات عندما يطلبها الهاتف (أو في الإعدادات ← Kavo ← الإشعارات)، ثم ارجع إلى هذه الصفحة.',
    en: 'You are in the app: accept notifications when the phone asks (or in Settings → Kavo → Notifications), then come back to this page.',
    es: 'Está en la app: acepte las notificaciones cuando el teléfono lo pida (o en Ajustes → Kavo → Notificaciones) y vuelva a esta página.',
  },
  activate: {
    fr: 'Activer les notifications',
    ar: 'تفعيل الإشعارات',
    en: 'Turn on notifications',
    es: 'Activar las notificaciones',
  },
  missingAlert: {
    fr: 'Vous pouvez envoyer votre candidature maintenant. Mais tant qu’aucun moyen d’être prévenu n’est activé, votre profil restera masqué aux clients, même après validation.',
    ar: 'يمكنك إرسال طلبك الآن. لكن ما دامت أي وسيلة تنبيه غير مفعّلة، سيبقى ملفك مخفيًا عن الزبناء، حتى بعد القبول.',
    en: 'You can send your application now. But as long as no alert option is on, your profile stays hidden from clients, even after validation.',
    es: 'Puede enviar su solicitud ahora. Pero mientras no haya ningún medio de aviso activado, su perfil seguirá oculto a los clientes, incluso tras la validación.',
  },
});

export type MoreTexts = (typeof MORE_TEXTS)['fr'];

/** Of the application's fields, and of what is wrong with them. */
export const moreText = (locale: string): MoreTexts => textsFor(MORE_TEXTS, locale);
