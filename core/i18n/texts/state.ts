import { defineTexts } from './defineTexts';

export const state = defineTexts({
  errorTitle: {
    fr: 'Une erreur est survenue',
    ar: 'حدث خطأ',
    en: 'Something went wrong',
    es: 'Se ha producido un error',
  },
  emptyTitle: {
    fr: 'Rien à afficher',
    ar: 'لا شيء لعرضه',
    en: 'Nothing to show',
    es: 'Nada que mostrar',
  },
  offline: {
    fr: 'Vérifiez votre connexion puis réessayez.',
    ar: 'تحقق من اتصالك ثم أعد المحاولة.',
    en: 'Check your connection, then try again.',
    es: 'Compruebe su conexión y vuelva a intentarlo.',
  },
  unavailableTitle: {
    fr: 'Service momentanément indisponible',
    ar: 'الخدمة غير متاحة مؤقتًا',
    en: 'Service temporarily unavailable',
    es: 'Servicio no disponible por el momento',
  },
  unavailableBody: {
    fr: 'Nous préparons le service. Réessayez dans quelques instants.',
    ar: 'نحن نجهّز الخدمة. أعد المحاولة بعد لحظات.',
    en: 'We are getting the service ready. Try again in a few moments.',
    es: 'Estamos preparando el servicio. Vuelva a intentarlo en unos instantes.',
  },
});
