import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const onboarding = defineTexts({
  skip: { fr: 'Passer', ar: 'تجاوز', en: 'Skip', es: 'Omitir' },
  start: { fr: 'Commencer', ar: 'ابدأ', en: 'Get started', es: 'Empezar' },
  createAccount: {
    fr: 'Créer un compte',
    ar: 'إنشاء حساب',
    en: 'Create an account',
    es: 'Crear una cuenta',
  },
  haveAccount: {
    fr: 'J’ai déjà un compte',
    ar: 'لدي حساب',
    en: 'I already have an account',
    es: 'Ya tengo una cuenta',
  },
  browse: {
    fr: 'Continuer sans compte',
    ar: 'المتابعة بدون حساب',
    en: 'Continue without an account',
    es: 'Continuar sin cuenta',
  },
  s1Title: {
    fr: 'Bienvenue sur Kavo',
    ar: 'مرحبًا بك في Kavo',
    en: 'Welcome to Kavo',
    es: 'Le damos la bienvenida a Kavo',
  },
  s1Body: {
    fr: 'Salons et services à domicile à Marrakech. Chaque professionnel est vérifié par notre équipe.',
    ar: 'صالونات وخدمات منزلية في مراكش. يتحقق فريقنا من كل مهني.',
    en: 'Salons and home services in Marrakech. Every professional is verified by our team.',
    es: 'Salones y servicios a domicilio en Marrakech. Nuestro equipo verifica a cada profesional.',
  },
  s2Title: {
    fr: 'Un prix clair, vous payez après',
    ar: 'ثمن واضح، والدفع بعد الخدمة',
    en: 'A clear price, paid afterwards',
    es: 'Un precio claro que se paga después',
  },
  s2Body: {
    fr: 'Le prix est affiché avant de réserver. Vous payez en espèces, une fois le service rendu.',
    ar: 'يظهر الثمن قبل الحجز. تدفع نقدًا بعد إنجاز الخدمة.',
    en: 'The price is shown before you book. You pay in cash, once the service is done.',
    es: 'El precio se muestra antes de reservar. Paga en efectivo, una vez realizado el servicio.',
  },
  s3Title: {
    fr: 'Un seul compte, client et pro',
    ar: 'حساب واحد، للزبون والمهني',
    en: 'One account, client and pro',
    es: 'Una sola cuenta, cliente y profesional',
  },
  s3Body: {
    fr: 'Vous êtes professionnel\u00a0? Avec le même compte, passez à votre espace pro quand vous voulez.',
    ar: 'هل أنت مهني؟ بنفس الحساب، انتقل إلى فضائك المهني متى شئت.',
    en: 'Are you a professional? With the same account, switch to your professional space whenever you like.',
    es: '¿Es usted profesional? Con la misma cuenta, pase a su espacio profesional cuando quiera.',
  },
});
