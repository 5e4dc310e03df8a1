import { settings } from '@/core/domain/settings';

import type { TextRows } from '@/core/i18n/textTables';

const proHost = settings.proSiteUrl.replace(/^https?:\/\//i, '');

const privateHint = {
  fr: 'Jamais visibles des clients',
  ar: 'لا يراها الزبناء أبدًا',
  en: 'Never visible to clients',
  es: 'Nunca visibles para los clientes',
};

const privateNote = {
  fr: 'Visibles uniquement de vous et de l’équipe de vérification. Jamais affichées aux clients.',
  ar: 'تراها أنت وفريق التحقق فقط. لا تُعرض على الزبناء أبدًا.',
  en: 'Visible only to you and the review team. Never shown to clients.',
  es: 'Visibles solo para usted y el equipo de verificación. Nunca se muestran a los clientes.',
};

export const profile = {
  title: { fr: 'Mon profil', ar: 'ملفي', en: 'My profile', es: 'Mi perfil' },
  sub: {
    fr: 'Vos informations publiques, vos informations privées et vos justificatifs.',
    ar: 'معلوماتك العامة ومعلوماتك الخاصة ووثائقك.',
    en: 'Your public details, your private details and your supporting documents.',
    es: 'Sus datos públicos, sus datos privados y sus justificantes.',
  },
  status: {
    draft: { fr: 'Brouillon', ar: 'مسودة', en: 'Draft', es: 'Borrador' },
    pending: {
      fr: 'En attente de validation',
      ar: 'في انتظار المصادقة',
      en: 'Awaiting review',
      es: 'Pendiente de validación',
    },
    approved: { fr: 'Validé', ar: 'مصادق عليه', en: 'Approved', es: 'Validado' },
    rejected: { fr: 'Refusé', ar: 'مرفوض', en: 'Rejected', es: 'Rechazado' },
    suspended: { fr: 'Suspendu', ar: 'موقوف', en: 'Suspended', es: 'Suspendido' },
  },
  sent: {
    fr: 'Candidature envoyée ✓ Notre équipe la vérifie et vous préviendra de sa décision. En attendant, vous pouvez compléter les informations ci-dessous.',
    ar: 'تم إرسال طلب الانضمام ✓ يتحقق منه فريقنا وسيخبرك بقراره. في انتظار ذلك، يمكنك إكمال المعلومات أدناه.',
    en: 'Application sent ✓ Our team is reviewing it and will let you know its decision. Meanwhile, you can complete the details below.',
    es: 'Solicitud enviada ✓ Nuestro equipo la revisa y le avisará de su decisión. Mientras tanto, puede completar los datos de abajo.',
  },
  draft: {
    fr: 'Votre candidature n’est pas encore envoyée.',
    ar: 'لم يُرسَل طلب الانضمام بعد.',
    en: 'Your application has not been sent yet.',
    es: 'Su solicitud todavía no se ha enviado.',
  },
  noHours: {
    fr: 'Vous n’avez pas encore indiqué vos horaires : sans eux, les clients ne peuvent pas vous réserver.',
    ar: 'لم تحدد أوقات عملك بعد: بدونها لا يمكن للزبناء الحجز عندك.',
    en: 'You have not set your hours yet: without them, clients cannot book you.',
    es: 'Todavía no ha indicado sus horarios: sin ellos, los clientes no pueden reservar con usted.',
  },
  addHours: {
    fr: 'Ajouter mes horaires',
    ar: 'إضافة أوقات عملي',
    en: 'Add my hours',
    es: 'Añadir mis horarios',
  },
  photo: {
    fr: 'Photo de profil',
    ar: 'صورة الملف',
    en: 'Profile photo',
    es: 'Foto de perfil',
  },
  photoChange: {
    fr: 'Changer la photo',
    ar: 'تغيير الصورة',
    en: 'Change photo',
    es: 'Cambiar la foto',
  },
  photoCamera: {
    fr: 'Prendre une photo',
    ar: 'التقاط صورة',
    en: 'Take a photo',
    es: 'Hacer una foto',
  },
  photoGallery: {
    fr: 'Choisir dans la galerie',
    ar: 'اختيار من المعرض',
    en: 'Choose from the gallery',
    es: 'Elegir de la galería',
  },
  photoReplace: { fr: 'Remplacer', ar: 'استبدال', en: 'Replace', es: 'Reemplazar' },
  cameraDenied: {
    fr: 'Autorisez l’accès à la caméra dans les réglages du téléphone pour prendre une photo.',
    ar: 'اسمح بالوصول إلى الكاميرا في إعدادات الهاتف لالتقاط صورة.',
    en: 'Allow camera access in your phone settings to take a photo.',
    es: 'Permita el acceso a la cámara en los ajustes del teléfono para hacer una foto.',
  },
  photoRemove: {
    fr: 'Supprimer la photo',
    ar: 'حذف الصورة',
    en: 'Delete photo',
    es: 'Eliminar la foto',
  },
  photoRemoveConfirm: {
    fr: 'Supprimer votre photo de profil ?',
    ar: 'هل تريد حذف صورة ملفك؟',
    en: 'Delete your profile photo?',
    es: '¿Eliminar su foto de perfil?',
  },
  photoSaved: {
    fr: 'Photo enregistrée.',
    ar: 'تم حفظ الصورة.',
    en: 'Photo saved.',
    es: 'Foto guardada.',
  },
  photoRemoved: {
    fr: 'Photo supprimée.',
    ar: 'تم حذف الصورة.',
    en: 'Photo deleted.',
    es: 'Foto eliminada.',
  },
  photoHelp: {
    fr: 'Visible par les clients sur votre fiche, vos cartes et vos messages.',
    ar: 'يراها الزبناء في صفحتك وبطاقاتك ورسائلك.',
    en: 'Visible to clients on your page, your cards and your messages.',
    es: 'Visible para los clientes en su ficha, sus tarjetas y sus mensajes.',
  },
  photoUnavailable: {
    fr: 'Mettez à jour l’application pour changer votre photo.',
    ar: 'حدّث التطبيق لتغيير صورتك.',
    en: 'Update the app to change your photo.',
    es: 'Actualice la aplicación para cambiar su foto.',
  },
  gallery: { fr: 'Galerie', ar: 'معرض الصور', en: 'Gallery', es: 'Galería' },
  gallerySub: {
    fr: 'Vos réalisations, visibles sur votre profil.',
    ar: 'أعمالك، ظاهرة في ملفك.',
    en: 'Your work, visible on your profile.',
    es: 'Sus trabajos, visibles en su perfil.',
  },
  publicProfile: {
    fr: 'Profil public',
    ar: 'الملف العام',
    en: 'Public profile',
    es: 'Perfil público',
  },
  displayName: {
    fr: 'Nom affiché aux clients',
    ar: 'الاسم الظاهر للزبناء',
    en: 'Name shown to clients',
    es: 'Nombre que ven los clientes',
  },
  bio: { fr: 'Présentation', ar: 'نبذة عنك', en: 'About', es: 'Presentación' },
  years: {
    fr: 'Années d’expérience',
    ar: 'سنوات الخبرة',
    en: 'Years of experience',
    es: 'Años de experiencia',
  },
  freeTextHelp: {
    fr: 'Écrivez en arabe ou en français : les clients verront exactement ce texte.',
    ar: 'اكتب بالعربية أو بالفرنسية: سيرى الزبناء هذا النص كما هو.',
    en: 'Write in Arabic or French: clients will see exactly this text.',
    es: 'Escriba en árabe o en francés: los clientes verán exactamente este texto.',
  },
  privateInfo: {
    fr: 'Informations privées',
    ar: 'معلومات خاصة',
    en: 'Private details',
    es: 'Datos privados',
  },
  privateHint,
  privateHintSalon: privateHint,
  privateNoteSalon: privateNote,
  privateNote,
  legalName: {
    fr: 'Nom légal complet',
    ar: 'الاسم القانوني الكامل',
    en: 'Full legal name',
    es: 'Nombre legal completo',
  },
  phone: { fr: 'Téléphone', ar: 'الهاتف', en: 'Phone', es: 'Teléfono' },
  idNumber: {
    fr: 'Numéro de pièce d’identité',
    ar: 'رقم البطاقة الوطنية للتعريف',
    en: 'ID number',
    es: 'Número del documento de identidad',
  },
  businessAddress: {
    fr: 'Adresse professionnelle',
    ar: 'العنوان المهني',
    en: 'Business address',
    es: 'Dirección profesional',
  },
  taxId: {
    fr: 'Identifiant fiscal / auto-entrepreneur',
    ar: 'التعريف الضريبي / المقاول الذاتي',
    en: 'Tax / self-employed ID',
    es: 'Identificación fiscal / de autónomo',
  },
  validatedTitle: {
    fr: 'Profil validé',
    ar: 'ملف مصادق عليه',
    en: 'Profile verified',
    es: 'Perfil validado',
  },
  validatedBadge: { fr: 'Validé', ar: 'مصادق عليه', en: 'Verified', es: 'Validado' },
  documents: { fr: 'Justificatifs', ar: 'الوثائق', en: 'Documents', es: 'Justificantes' },
  docsLocked: {
    fr: 'Vérifié par l’équipe Kavo : en lecture seule',
    ar: 'تحقق منها فريق Kavo: للاطلاع فقط',
    en: 'Checked by the Kavo team: read-only',
    es: 'Verificado por el equipo Kavo: solo lectura',
  },
  documentsNote: {
    fr: `Stockés dans un espace privé et chiffré en transit. Pour déposer un PDF, passez par ${proHost}.`,
    ar: `محفوظة في فضاء خاص ومشفرة أثناء النقل. لإيداع ملف PDF، استعمل ${proHost}.`,
    en: `Stored in a private space, encrypted in transit. To upload a PDF, use ${proHost}.`,
    es: `Guardados en un espacio privado y cifrados en tránsito. Para subir un PDF, use ${proHost}.`,
  },
  noDocuments: {
    fr: 'Aucun document déposé.',
    ar: 'لم يتم إيداع أي وثيقة.',
    en: 'No document uploaded.',
    es: 'No ha subido ningún documento.',
  },
  uploadedOn: {
    fr: (date: string) => `déposé le ${date}`,
    ar: (date: string) => `تم الإيداع في ${date}`,
    en: (date: string) => `uploaded ${date}`,
    es: (date: string) => `subido el ${date}`,
  },
  deleteDoc: { fr: 'Supprimer', ar: 'حذف', en: 'Delete', es: 'Eliminar' },
  deleteDocConfirm: {
    fr: 'Supprimer ce justificatif ?',
    ar: 'هل تريد حذف هذه الوثيقة؟',
    en: 'Delete this document?',
    es: '¿Eliminar este justificante?',
  },
  addDoc: {
    fr: 'Ajouter un justificatif',
    ar: 'إضافة وثيقة',
    en: 'Add a document',
    es: 'Añadir un justificante',
  },
  addPdf: {
    fr: 'Ajouter un PDF (5 Mo maximum)',
    ar: 'إضافة PDF (حتى 5 ميغابايت)',
    en: 'Add a PDF (5 MB max)',
    es: 'Añadir un PDF (máx. 5 MB)',
  },
  documentsNotePdf: {
    fr: 'Stockés dans un espace privé et chiffré en transit. Photo (JPEG, PNG) ou PDF, 5 Mo maximum.',
    ar: 'محفوظة في فضاء خاص ومشفرة أثناء النقل. صورة (JPEG أو PNG) أو PDF، 5 ميغابايت كحد أقصى.',
    en: 'Stored in a private space, encrypted in transit. Photo (JPEG, PNG) or PDF, 5 MB max.',
    es: 'Guardados en un espacio privado y cifrados en tránsito. Foto (JPEG, PNG) o PDF, 5 MB como máximo.',
  },
  docType: {
    fr: 'Type de document',
    ar: 'نوع الوثيقة',
    en: 'Document type',
    es: 'Tipo de documento',
  },
  /** Follows the type's name, hence the space. */
  docRequired: { fr: ' (obligatoire)', ar: ' (إلزامية)', en: ' (required)', es: ' (obligatorio)' },
  docTypes: {
    identity: {
      fr: 'Pièce d’identité',
      ar: 'البطاقة الوطنية للتعريف',
      en: 'ID card',
      es: 'Documento de identidad',
    },
    address_proof: {
      fr: 'Justificatif de domicile',
      ar: 'إثبات السكن',
      en: 'Proof of address',
      es: 'Justificante de domicilio',
    },
    qualification: {
      fr: 'Diplôme ou certificat',
      ar: 'دبلوم أو شهادة',
      en: 'Diploma or certificate',
      es: 'Diploma o certificado',
    },
    insurance: { fr: 'Assurance', ar: 'التأمين', en: 'Insurance', es: 'Seguro' },
    other: { fr: 'Autre', ar: 'أخرى', en: 'Other', es: 'Otro' },
  },
  docStatus: {
    pending: { fr: 'En cours d’examen', ar: 'قيد الفحص', en: 'Under review', es: 'En revisión' },
    approved: { fr: 'Validé', ar: 'مقبولة', en: 'Approved', es: 'Validado' },
    rejected: { fr: 'Refusé', ar: 'مرفوضة', en: 'Rejected', es: 'Rechazado' },
  },
  docUploaded: {
    fr: 'Document déposé. Il sera examiné par notre équipe.',
    ar: 'تم إيداع الوثيقة. سيفحصها فريقنا.',
    en: 'Document uploaded. Our team will review it.',
    es: 'Documento subido. Nuestro equipo lo revisará.',
  },
  docDeleted: {
    fr: 'Document supprimé.',
    ar: 'تم حذف الوثيقة.',
    en: 'Document deleted.',
    es: 'Documento eliminado.',
  },
} satisfies TextRows;
