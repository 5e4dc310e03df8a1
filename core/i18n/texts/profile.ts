import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const profile = defineTexts({
  favorites: { fr: 'Mes favoris', ar: 'المفضلة', en: 'My favourites', es: 'Mis favoritos' },
  title: { fr: 'Profil', ar: 'الملف الشخصي', en: 'Profile', es: 'Perfil' },
  personal: {
    fr: 'Informations personnelles',
    ar: 'المعلومات الشخصية',
    en: 'Personal information',
    es: 'Información personal',
  },
  addresses: { fr: 'Mes adresses', ar: 'عناويني', en: 'My addresses', es: 'Mis direcciones' },
  help: {
    fr: 'Aide et assistance',
    ar: 'المساعدة والدعم',
    en: 'Help and support',
    es: 'Ayuda y soporte',
  },
  settings: { fr: 'Paramètres', ar: 'الإعدادات', en: 'Settings', es: 'Ajustes' },
  privacy: { fr: 'Confidentialité', ar: 'الخصوصية', en: 'Privacy', es: 'Privacidad' },
  saved: {
    fr: 'Modifications enregistrées.',
    ar: 'تم حفظ التعديلات.',
    en: 'Changes saved.',
    es: 'Cambios guardados.',
  },
  guestTitle: {
    fr: 'Bienvenue sur Kavo',
    ar: 'مرحبًا بك في Kavo',
    en: 'Welcome to Kavo',
    es: 'Le damos la bienvenida a Kavo',
  },
  guestBody: {
    fr: 'Connectez-vous pour gérer vos adresses et vos réservations.',
    ar: 'سجّل الدخول لإدارة عناوينك وحجوزاتك.',
    en: 'Sign in to manage your addresses and bookings.',
    es: 'Inicie sesión para gestionar sus direcciones y reservas.',
  },
  language: { fr: 'Langue', ar: 'اللغة', en: 'Language', es: 'Idioma' },
  about: { fr: 'À propos', ar: 'حول Kavo', en: 'About', es: 'Acerca de' },
  version: {
    fr: 'Version {version}',
    ar: 'الإصدار {version}',
    en: 'Version {version}',
    es: 'Versión {version}',
  },
});
