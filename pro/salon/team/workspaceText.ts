import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

/** The salon's team: its invitations, its requests and each member's settings. */
const TEXTS = textTables({
  eyebrow: { fr: 'Kavo · Équipe', ar: 'Kavo · الفريق', en: 'Kavo · Team', es: 'Kavo · Equipo' },
  invite: {
    fr: 'Inviter mon équipe',
    ar: 'دعوة عضو',
    en: 'Invite my team',
    es: 'Invitar a mi equipo',
  },
  inviteHelp: {
    fr: 'Partagez le lien ou le code. La personne crée son compte Kavo, puis vous confirmez son arrivée.',
    ar: 'شارك الرابط أو الرمز. ينشئ العضو حساب Kavo، ثم توافق على طلبه.',
    en: 'Share the link or the code. The person creates their Kavo account, then you confirm they joined.',
    es: 'Comparta el enlace o el código. La persona crea su cuenta Kavo y luego usted confirma su llegada.',
  },
  generate: {
    fr: 'Créer une nouvelle invitation (7 jours)',
    ar: 'إنشاء دعوة جديدة (7 أيام)',
    en: 'Create a new invitation (7 days)',
    es: 'Crear una nueva invitación (7 días)',
  },
  qrAlt: {
    fr: 'QR code pour rejoindre l’équipe',
    ar: 'رمز دعوة الفريق',
    en: 'QR code to join the team',
    es: 'Código QR para unirse al equipo',
  },
  expires: {
    fr: (date: string) => `Valable jusqu’au ${date}`,
    ar: (date: string) => `صالحة حتى ${date}`,
    en: (date: string) => `Valid until ${date}`,
    es: (date: string) => `Válida hasta el ${date}`,
  },
  copy: { fr: 'Copier le lien', ar: 'نسخ الرابط', en: 'Copy the link', es: 'Copiar el enlace' },
  copied: { fr: 'Lien copié', ar: 'تم النسخ', en: 'Link copied', es: 'Enlace copiado' },
  share: { fr: 'Partager', ar: 'مشاركة', en: 'Share', es: 'Compartir' },
  unavailable: {
    fr: 'Cette fonction est momentanément indisponible. Réessayez ou contactez l’assistance Kavo.',
    ar: 'هذه الوظيفة غير متوفرة حاليًا. أعد المحاولة أو اتصل بمساعدة Kavo.',
    en: 'This feature is temporarily unavailable. Try again or contact Kavo support.',
    es: 'Esta función no está disponible por el momento. Inténtelo de nuevo o contacte con la asistencia de Kavo.',
  },
  requests: {
    fr: 'Demandes pour rejoindre le salon',
    ar: 'طلبات الانضمام',
    en: 'Requests to join the salon',
    es: 'Solicitudes para unirse al salón',
  },
  attach: {
    fr: 'Rattacher à une fiche existante',
    ar: 'ربط بعضو قديم',
    en: 'Link to an existing card',
    es: 'Vincular a una ficha existente',
  },
  newMember: { fr: 'Nouveau membre', ar: 'عضو جديد', en: 'New member', es: 'Nuevo miembro' },
  accept: { fr: 'Accepter', ar: 'قبول', en: 'Accept', es: 'Aceptar' },
  reject: { fr: 'Refuser', ar: 'رفض', en: 'Decline', es: 'Rechazar' },
  joined: { fr: 'Compte connecté', ar: 'حساب مرتبط', en: 'Account linked', es: 'Cuenta vinculada' },
  legacy: {
    fr: 'Compte non rattaché — invitez-le pour lier son compte Kavo',
    ar: 'حساب غير مرتبط — أرسل له دعوة لربط حسابه في Kavo',
    en: 'Account not linked — invite them to link their Kavo account',
    es: 'Cuenta no vinculada — invite a la persona para vincular su cuenta Kavo',
  },
  link: {
    fr: 'Lien de réservation personnel',
    ar: 'رابط الحجز الشخصي',
    en: 'Personal booking link',
    es: 'Enlace de reserva personal',
  },
  settings: {
    fr: 'Horaires, prestations et accès',
    ar: 'الدوام والخدمات والصلاحيات',
    en: 'Hours, services and access',
    es: 'Horarios, servicios y accesos',
  },
  specialty: { fr: 'Spécialités', ar: 'التخصصات', en: 'Specialities', es: 'Especialidades' },
  order: {
    fr: 'Ordre d’affichage',
    ar: 'ترتيب العرض',
    en: 'Display order',
    es: 'Orden de visualización',
  },
  permissions: {
    fr: 'Accès aux fiches des clients qui lui sont attribués',
    ar: 'الوصول إلى ملفات الزبناء المسندين إليه',
    en: 'Access to the records of clients assigned to them',
    es: 'Acceso a las fichas de los clientes que tiene asignados',
  },
  services: {
    fr: 'Prestations autorisées',
    ar: 'الخدمات المسموح بها',
    en: 'Allowed services',
    es: 'Servicios permitidos',
  },
  servicesHelp: {
    fr: 'Aucune sélection = toutes les prestations',
    ar: 'دون تحديد = جميع الخدمات',
    en: 'No selection = all services',
    es: 'Sin selección = todos los servicios',
  },
  hours: {
    fr: 'Horaires de travail',
    ar: 'ساعات العمل',
    en: 'Working hours',
    es: 'Horario de trabajo',
  },
  custom: {
    fr: 'Horaires personnels',
    ar: 'ساعات خاصة',
    en: 'Personal hours',
    es: 'Horario personal',
  },
  customHelp: {
    fr: 'Désactivez pour suivre les horaires du salon.',
    ar: 'اترك الخيار غير مفعل لاعتماد ساعات الصالون.',
    en: 'Turn off to follow the salon’s hours.',
    es: 'Desactívelo para seguir el horario del salón.',
  },
  days: {
    fr: ['Dimanche', 'Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi'] as const,
    ar: ['الأحد', 'الاثنين', 'الثلاثاء', 'الأربعاء', 'الخميس', 'الجمعة', 'السبت'] as const,
    en: ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const,
    es: ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado'] as const,
  },
  start: { fr: 'Début', ar: 'البداية', en: 'Start', es: 'Inicio' },
  end: { fr: 'Fin', ar: 'النهاية', en: 'End', es: 'Fin' },
  badTime: {
    fr: 'Heures à saisir au format 09:30, la fin après le début.',
    ar: 'اكتب الساعات بصيغة 09:30، والنهاية بعد البداية.',
    en: 'Enter times as 09:30, with the end after the start.',
    es: 'Escriba las horas como 09:30, con el fin después del inicio.',
  },
  save: { fr: 'Enregistrer', ar: 'حفظ', en: 'Save', es: 'Guardar' },
  saved: { fr: 'Enregistré.', ar: 'تم الحفظ.', en: 'Saved.', es: 'Guardado.' },
  leave: {
    fr: 'Retirer l’accès',
    ar: 'إزالة الوصول',
    en: 'Remove access',
    es: 'Retirar el acceso',
  },
  leaveConfirm: {
    fr: (name: string) =>
      `Retirer l’accès de ${name} ? Ses rendez-vous à venir seront à réattribuer.`,
    ar: (name: string) => `إزالة وصول ${name}؟ يجب إعادة إسناد مواعيده القادمة.`,
    en: (name: string) =>
      `Remove ${name}’s access? Their upcoming bookings will need to be reassigned.`,
    es: (name: string) => `¿Retirar el acceso de ${name}? Habrá que reasignar sus próximas citas.`,
  },
  cancel: { fr: 'Annuler', ar: 'إلغاء', en: 'Cancel', es: 'Cancelar' },
  active: { fr: 'Actif', ar: 'نشط', en: 'Active', es: 'Activo' },
  inactive: { fr: 'Inactif', ar: 'غير نشط', en: 'Inactive', es: 'Inactivo' },
});

/** French for a language without texts. */
export const workspaceText = (locale: string) => textsFor(TEXTS, locale);
