import type { TextRows } from './textTables';

/** For changing the number that signs in, in the client's account and in the professionals' space. */
export const loginPhoneTexts = {
  currentPassword: {
    fr: 'Mot de passe actuel',
    ar: 'كلمة المرور الحالية',
    en: 'Current password',
    es: 'Contraseña actual',
  },
  loginPhoneChanged: {
    fr: 'Numéro de connexion modifié. Utilisez-le désormais pour vous connecter.',
    ar: 'تم تغيير رقم تسجيل الدخول. استعمله من الآن فصاعدًا للدخول.',
    en: 'Sign-in number changed. Use it to sign in from now on.',
    es: 'Número de acceso cambiado. Úselo a partir de ahora para iniciar sesión.',
  },
  badPhone: {
    fr: 'Numéro invalide.',
    ar: 'رقم غير صحيح.',
    en: 'Invalid number.',
    es: 'Número no válido.',
  },
  loginPhoneTitle: {
    fr: 'Changer mon numéro de connexion',
    ar: 'تغيير رقم تسجيل الدخول',
    en: 'Change my sign-in number',
    es: 'Cambiar mi número de acceso',
  },
  loginPhoneCurrent: {
    fr: 'Numéro actuel',
    ar: 'الرقم الحالي',
    en: 'Current number',
    es: 'Número actual',
  },
  loginPhoneIntro: {
    fr: 'Le nouveau numéro remplacera l’actuel pour vous connecter et pour être contacté.',
    ar: 'سيحل الرقم الجديد محل الحالي لتسجيل الدخول وللتواصل معك.',
    en: 'The new number will replace the current one for signing in and for contacting you.',
    es: 'El nuevo número sustituirá al actual para iniciar sesión y para contactar con usted.',
  },
  newPhone: {
    fr: 'Nouveau numéro',
    ar: 'الرقم الجديد',
    en: 'New number',
    es: 'Nuevo número',
  },
  loginPhoneSave: {
    fr: 'Changer de numéro',
    ar: 'تغيير الرقم',
    en: 'Change number',
    es: 'Cambiar de número',
  },
} as const satisfies TextRows;
