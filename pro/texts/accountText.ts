import { textsFor } from '@/core/domain/featureTexts';

import { textTables } from '@/core/i18n/textTables';

/** Of the screens before and beside the ordinary space: candidates, suspended accounts and so on. */
const ACCOUNT_TEXTS = textTables({
  title: {
    fr: 'Votre candidature',
    ar: 'طلب الانضمام',
    en: 'Your application',
    es: 'Su solicitud',
  },
  steps: {
    fr: ['Votre dossier', 'Vérification par l’équipe Kavo', 'Vous recevez des clients'],
    ar: ['ملفك', 'تحقق فريق Kavo', 'تستقبل الزبناء'],
    en: ['Your file', 'Review by the Kavo team', 'You receive clients'],
    es: ['Su expediente', 'Revisión por el equipo Kavo', 'Recibe clientes'],
  },
  draft: {
    fr: 'Complétez votre dossier, puis envoyez-le. Vous ne recevez aucune demande avant la validation.',
    ar: 'أكمل ملفك ثم أرسله. لن تتوصل بأي طلب قبل المصادقة.',
    en: 'Complete your file, then send it. You receive no requests before approval.',
    es: 'Complete su expediente y envíelo. No recibe ninguna solicitud antes de la validación.',
  },
  pending: {
    fr: 'Dossier envoyé. L’équipe Kavo le vérifie et vous prévient de sa décision.',
    ar: 'تم إرسال الملف. فريق Kavo يتحقق منه وسيخبرك بالقرار.',
    en: 'File sent. The Kavo team is reviewing it and will let you know its decision.',
    es: 'Expediente enviado. El equipo Kavo lo revisa y le avisará de su decisión.',
  },
  rejected: {
    fr: 'L’équipe Kavo vous demande une correction :',
    ar: 'فريق Kavo يطلب منك تصحيحًا:',
    en: 'The Kavo team asks you for a correction:',
    es: 'El equipo Kavo le pide una corrección:',
  },
  todo: {
    fr: 'Ce qu’il reste à faire',
    ar: 'ما تبقى',
    en: 'What is left to do',
    es: 'Lo que falta',
  },
  identity: {
    fr: 'Pièce d’identité',
    ar: 'بطاقة التعريف',
    en: 'ID document',
    es: 'Documento de identidad',
  },
  services: {
    fr: 'Prestations et prix',
    ar: 'الخدمات والأثمنة',
    en: 'Services and prices',
    es: 'Servicios y precios',
  },
  place: {
    fr: 'Adresse du salon',
    ar: 'عنوان الصالون',
    en: 'Salon address',
    es: 'Dirección del salón',
  },
  zones: {
    fr: 'Quartiers où vous vous déplacez',
    ar: 'الأحياء التي تتنقل إليها',
    en: 'Neighbourhoods you travel to',
    es: 'Barrios a los que se desplaza',
  },
  complete: {
    fr: 'Compléter mon dossier',
    ar: 'أكمل ملفي',
    en: 'Complete my file',
    es: 'Completar mi expediente',
  },
  fix: {
    fr: 'Corriger mon dossier',
    ar: 'صحّح ملفي',
    en: 'Correct my file',
    es: 'Corregir mi expediente',
  },
  see: { fr: 'Voir mon dossier', ar: 'عرض ملفي', en: 'See my file', es: 'Ver mi expediente' },
  meanwhile: {
    fr: 'En attendant, préparez votre agenda.',
    ar: 'في انتظار ذلك، جهّز أوقات عملك.',
    en: 'Meanwhile, set up your schedule.',
    es: 'Mientras tanto, prepare su agenda.',
  },
  agenda: { fr: 'Disponibilités', ar: 'أوقات التوفر', en: 'Availability', es: 'Disponibilidad' },
  help: {
    fr: 'Contacter l’assistance',
    ar: 'التواصل مع المساعدة',
    en: 'Contact support',
    es: 'Contactar con asistencia',
  },
  done: { fr: 'Fait', ar: 'تم', en: 'Done', es: 'Hecho' },
  missing: { fr: 'À faire', ar: 'ناقص', en: 'To do', es: 'Pendiente' },
  notFound: {
    fr: 'Dossier professionnel introuvable.',
    ar: 'لم يتم العثور على ملفك المهني.',
    en: 'Professional file not found.',
    es: 'Expediente profesional no encontrado.',
  },
  retry: { fr: 'Réessayer', ar: 'أعد المحاولة', en: 'Try again', es: 'Reintentar' },
  space: {
    fr: 'Espace professionnel',
    ar: 'الفضاء المهني',
    en: 'Professional space',
    es: 'Espacio profesional',
  },
  tempTitle: {
    fr: 'Choisissez votre mot de passe',
    ar: 'اختر كلمة مرورك',
    en: 'Choose your password',
    es: 'Elija su contraseña',
  },
  tempIntro: {
    fr: 'Vous vous êtes connecté avec un mot de passe temporaire donné par l’équipe Kavo. Choisissez maintenant votre propre mot de passe pour continuer.',
    ar: 'سجّلت الدخول بكلمة مرور مؤقتة أعطاك إياها فريق Kavo. اختر الآن كلمة مرورك الخاصة للمتابعة.',
    en: 'You signed in with a temporary password from the Kavo team. Now choose your own password to continue.',
    es: 'Ha iniciado sesión con una contraseña temporal del equipo Kavo. Elija ahora su propia contraseña para continuar.',
  },
  password: {
    fr: 'Nouveau mot de passe',
    ar: 'كلمة المرور الجديدة',
    en: 'New password',
    es: 'Nueva contraseña',
  },
  passwordHelp: {
    fr: '8 caractères au moins.',
    ar: '8 أحرف على الأقل.',
    en: 'At least 8 characters.',
    es: 'Al menos 8 caracteres.',
  },
  confirm: {
    fr: 'Confirmez le mot de passe',
    ar: 'أكّد كلمة المرور',
    en: 'Confirm the password',
    es: 'Confirme la contraseña',
  },
  save: { fr: 'Enregistrer', ar: 'حفظ', en: 'Save', es: 'Guardar' },
  weak: {
    fr: 'Le mot de passe doit contenir 8 à 72 caractères.',
    ar: 'يجب أن تتكون كلمة المرور من 8 إلى 72 حرفًا.',
    en: 'The password must have 8 to 72 characters.',
    es: 'La contraseña debe tener de 8 a 72 caracteres.',
  },
  mismatch: {
    fr: 'Les deux mots de passe ne sont pas identiques.',
    ar: 'كلمتا المرور غير متطابقتين.',
    en: 'The two passwords do not match.',
    es: 'Las dos contraseñas no coinciden.',
  },
  expired: {
    fr: 'Ce mot de passe temporaire a expiré (24 h). Contactez l’assistance pour en recevoir un nouveau.',
    ar: 'انتهت صلاحية كلمة المرور المؤقتة (24 ساعة). تواصل مع المساعدة للحصول على واحدة جديدة.',
    en: 'This temporary password has expired (24 h). Contact support to get a new one.',
    es: 'Esta contraseña temporal ha caducado (24 h). Contacte con asistencia para recibir una nueva.',
  },
  signOut: { fr: 'Se déconnecter', ar: 'تسجيل الخروج', en: 'Sign out', es: 'Cerrar sesión' },
  suspendedTitle: {
    fr: 'Compte suspendu',
    ar: 'الحساب موقوف',
    en: 'Account suspended',
    es: 'Cuenta suspendida',
  },
  suspendedReason: {
    fr: 'Motif communiqué par l’équipe Kavo',
    ar: 'السبب الذي أبلغه فريق Kavo',
    en: 'Reason given by the Kavo team',
    es: 'Motivo comunicado por el equipo de Kavo',
  },
  suspendedBody: {
    fr: 'Votre espace professionnel est suspendu : vous ne recevez plus de demandes pour le moment.',
    ar: 'فضاؤك المهني موقوف: لن تتوصل بأي طلب في الوقت الحالي.',
    en: 'Your professional space is suspended: you are not receiving requests for now.',
    es: 'Su espacio profesional está suspendido: por ahora no recibe solicitudes.',
  },
  toClient: {
    fr: 'Passer à l’espace client',
    ar: 'الانتقال إلى فضاء الزبون',
    en: 'Switch to the client space',
    es: 'Pasar al espacio cliente',
  },
});

export type AccountTexts = (typeof ACCOUNT_TEXTS)['fr'];

export const accountText = (locale = 'fr'): AccountTexts => textsFor(ACCOUNT_TEXTS, locale);
