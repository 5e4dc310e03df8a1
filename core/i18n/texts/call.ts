import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const call = defineTexts({
  demoUnavailable: {
    fr: 'Appels désactivés dans la démonstration.',
    ar: 'المكالمات معطّلة في النسخة التجريبية.',
    en: 'Calls are turned off in the demo.',
    es: 'Las llamadas están desactivadas en la demostración.',
  },
  title: { fr: 'Appel', ar: 'مكالمة', en: 'Call', es: 'Llamada' },
  net: {
    fr: 'Appel par internet, sans frais d’appel',
    ar: 'مكالمة عبر الإنترنت، دون تكلفة اتصال',
    en: 'Call over the internet, no call charges',
    es: 'Llamada por internet, sin coste de llamada',
  },
  incoming: {
    fr: 'Appel entrant',
    ar: 'مكالمة واردة',
    en: 'Incoming call',
    es: 'Llamada entrante',
  },
  answer: { fr: 'Répondre', ar: 'رد', en: 'Answer', es: 'Responder' },
  decline: { fr: 'Refuser', ar: 'رفض', en: 'Decline', es: 'Rechazar' },
  micDenied: {
    fr: 'Autorisez le micro pour appeler (Réglages > Applications > Kavo > Autorisations).',
    ar: 'اسمح باستعمال الميكروفون للاتصال (الإعدادات > التطبيقات > Kavo > الأذونات).',
    en: 'Allow the microphone to call (Settings > Apps > Kavo > Permissions).',
    es: 'Permita el micrófono para llamar (Ajustes > Aplicaciones > Kavo > Permisos).',
  },
  signIn: {
    fr: 'Connectez-vous pour appeler.',
    ar: 'سجّل الدخول للاتصال.',
    en: 'Sign in to call.',
    es: 'Inicie sesión para llamar.',
  },
});
