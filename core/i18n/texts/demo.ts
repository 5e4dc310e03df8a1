import { defineTexts } from './defineTexts';

export const demo = defineTexts({
  banner: {
    fr: 'Mode démonstration — réservations fictives',
    ar: 'وضع تجريبي — حجوزات وهمية',
    en: 'Demo mode — simulated bookings',
    es: 'Modo de demostración — reservas ficticias',
  },
  explain: {
    fr: 'Démonstration : profils et réservations fictifs.',
    ar: 'عرض تجريبي: الحسابات والحجوزات وهمية.',
    en: 'Demo: profiles and bookings are fictitious.',
    es: 'Demostración: perfiles y reservas ficticios.',
  },
  fictitious: {
    fr: 'Profil fictif',
    ar: 'حساب وهمي',
    en: 'Fictitious profile',
    es: 'Perfil ficticio',
  },
  signInHint: {
    fr: 'En mode démonstration, appuyez simplement sur « Se connecter »\u00a0: un compte client fictif est utilisé.',
    ar: 'في الوضع التجريبي، اضغط فقط على «تسجيل الدخول»: يُستعمل حساب زبون وهمي.',
    en: 'In demo mode, just tap “Sign in”: a fictitious client account is used.',
    es: 'En el modo de demostración, toque simplemente «Iniciar sesión»: se usa una cuenta de cliente ficticia.',
  },
});
