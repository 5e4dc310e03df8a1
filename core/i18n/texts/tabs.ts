import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const tabs = defineTexts({
  home: { fr: 'Accueil', ar: 'الرئيسية', en: 'Home', es: 'Inicio' },
  bookings: { fr: 'Rendez-vous', ar: 'المواعيد', en: 'Bookings', es: 'Citas' },
  messages: { fr: 'Messages', ar: 'الرسائل', en: 'Messages', es: 'Mensajes' },
  notifications: {
    fr: 'Notifications',
    ar: 'الإشعارات',
    en: 'Notifications',
    es: 'Notificaciones',
  },
  profile: { fr: 'Profil', ar: 'الملف الشخصي', en: 'Profile', es: 'Perfil' },
});
