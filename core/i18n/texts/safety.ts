import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const safety = defineTexts({
  help: {
    fr: 'Aide et sécurité',
    ar: 'المساعدة والسلامة',
    en: 'Help and safety',
    es: 'Ayuda y seguridad',
  },
  emergencyTitle: {
    fr: 'En cas d’urgence : appelez les secours',
    ar: 'في حالة الطوارئ: اتصل بالنجدة',
    en: 'In an emergency: call the emergency services',
    es: 'En caso de emergencia: llame a los servicios de emergencia',
  },
  emergencyWarn: {
    fr: 'Kavo n’est pas un service d’urgence et ne peut pas intervenir. En cas de danger, appelez directement les secours.',
    ar: 'تطبيق Kavo ليس خدمة طوارئ ولا يمكنه التدخل. في حالة الخطر، اتصل مباشرة بالنجدة.',
    en: 'Kavo is not an emergency service and cannot step in. If you are in danger, call the emergency services directly.',
    es: 'Kavo no es un servicio de emergencias y no puede intervenir. En caso de peligro, llame directamente a los servicios de emergencia.',
  },
  police: { fr: 'Police', ar: 'الشرطة', en: 'Police', es: 'Policía' },
  civil: {
    fr: 'Protection civile (pompiers, ambulance)',
    ar: 'الوقاية المدنية (الإطفاء والإسعاف)',
    en: 'Civil protection (fire, ambulance)',
    es: 'Protección civil (bomberos, ambulancia)',
  },
  samu: {
    fr: 'SAMU (urgences médicales)',
    ar: 'المساعدة الطبية المستعجلة',
    en: 'SAMU (medical emergencies)',
    es: 'SAMU (urgencias médicas)',
  },
  gendarmerie: {
    fr: 'Gendarmerie royale (hors ville)',
    ar: 'الدرك الملكي (خارج المدن)',
    en: 'Royal Gendarmerie (outside towns)',
    es: 'Gendarmería Real (fuera de la ciudad)',
  },
  mobile: {
    fr: 'Urgence depuis un mobile',
    ar: 'الطوارئ من هاتف محمول',
    en: 'Emergency from a mobile phone',
    es: 'Emergencias desde un móvil',
  },
  source: {
    fr: 'Numéros d’urgence officiels au Maroc.',
    ar: 'أرقام الطوارئ الرسمية في المغرب.',
    en: 'Official emergency numbers in Morocco.',
    es: 'Números de emergencia oficiales en Marruecos.',
  },
  report: {
    fr: 'Signaler un problème',
    ar: 'الإبلاغ عن مشكلة',
    en: 'Report a problem',
    es: 'Informar de un problema',
  },
  yourReports: { fr: 'Vos signalements', ar: 'بلاغاتك', en: 'Your reports', es: 'Sus incidencias' },
  reportStatus: {
    open: { fr: 'Reçu', ar: 'تم الاستلام', en: 'Received', es: 'Recibida' },
    in_review: {
      fr: 'En cours d’examen',
      ar: 'قيد الدراسة',
      en: 'Under review',
      es: 'En revisión',
    },
    resolved: { fr: 'Traité', ar: 'تمت المعالجة', en: 'Resolved', es: 'Resuelta' },
    dismissed: { fr: 'Classé', ar: 'مغلق', en: 'Closed', es: 'Archivada' },
  },
  reportSub: {
    fr: 'Confidentiel : le professionnel n’en est pas informé. Aucune sanction sans examen par l’équipe.',
    ar: 'سري: لا يُخبَر المهني بذلك. لا عقوبة دون دراسة من الفريق.',
    en: 'Confidential: the professional is not told. No action is taken without a review by the team.',
    es: 'Confidencial: no se informa al profesional. Ninguna sanción sin que el equipo lo revise.',
  },
  received: {
    fr: 'Signalement reçu (réf. {ref}). L’équipe Kavo l’examinera. Si vous êtes en danger, appelez les secours.',
    ar: 'تم استلام بلاغك (المرجع {ref}). سيدرسه فريق Kavo. إذا كنت في خطر، اتصل بالنجدة.',
    en: 'Report received (ref. {ref}). The Kavo team will review it. If you are in danger, call the emergency services.',
    es: 'Incidencia recibida (ref. {ref}). El equipo Kavo la revisará. Si está en peligro, llame a los servicios de emergencia.',
  },
  support: {
    fr: 'Contacter l’assistance Kavo',
    ar: 'التواصل مع مساعدة Kavo',
    en: 'Contact Kavo support',
    es: 'Contactar con el soporte de Kavo',
  },
  supportSub: {
    fr: 'Pour une question sur votre rendez-vous. Ce n’est pas un service d’urgence.',
    ar: 'لأي سؤال حول موعدك. هذه ليست خدمة طوارئ.',
    en: 'For a question about your appointment. This is not an emergency service.',
    es: 'Para una pregunta sobre su cita. No es un servicio de emergencias.',
  },
  reasons: {
    inappropriate: {
      fr: 'Comportement inapproprié',
      ar: 'سلوك غير لائق',
      en: 'Inappropriate behaviour',
      es: 'Comportamiento inapropiado',
    },
    safety: {
      fr: 'Problème de sécurité',
      ar: 'مشكلة تتعلق بالسلامة',
      en: 'Safety problem',
      es: 'Problema de seguridad',
    },
    no_show: {
      fr: 'Absence du professionnel',
      ar: 'غياب المهني',
      en: 'The professional did not come',
      es: 'Ausencia del profesional',
    },
    not_as_agreed: {
      fr: 'Prestation non conforme',
      ar: 'خدمة غير مطابقة',
      en: 'Service not as agreed',
      es: 'Servicio distinto de lo acordado',
    },
    other: { fr: 'Autre', ar: 'سبب آخر', en: 'Other', es: 'Otro' },
  },
});
