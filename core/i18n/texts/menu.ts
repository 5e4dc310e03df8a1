import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const menu = defineTexts({
  open: { fr: 'Ouvrir le menu', ar: 'فتح القائمة', en: 'Open the menu', es: 'Abrir el menú' },
  title: { fr: 'Menu', ar: 'القائمة', en: 'Menu', es: 'Menú' },
  guestTitle: {
    fr: 'Bienvenue sur Kavo',
    ar: 'مرحبًا بك في Kavo',
    en: 'Welcome to Kavo',
    es: 'Le damos la bienvenida a Kavo',
  },
  guestBody: {
    fr: 'Connectez-vous pour réserver et suivre vos rendez-vous.',
    ar: 'سجّل الدخول للحجز وتتبع مواعيدك.',
    en: 'Sign in to book and track your appointments.',
    es: 'Inicie sesión para reservar y seguir sus citas.',
  },
  language: { fr: 'Langue', ar: 'اللغة', en: 'Language', es: 'Idioma' },
  theme: { fr: 'Affichage', ar: 'المظهر', en: 'Appearance', es: 'Apariencia' },
  close: { fr: 'Fermer le menu', ar: 'إغلاق القائمة', en: 'Close the menu', es: 'Cerrar el menú' },
});
