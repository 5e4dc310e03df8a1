import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const salon = defineTexts({
  modeLabel: {
    fr: 'Lieu de la prestation',
    ar: 'مكان الخدمة',
    en: 'Where the service happens',
    es: 'Lugar del servicio',
  },
  modeHome: { fr: 'À domicile', ar: 'في المنزل', en: 'At home', es: 'A domicilio' },
  modeSalon: {
    fr: 'En établissement',
    ar: 'في المحل',
    en: 'At a venue',
    es: 'En un establecimiento',
  },
  listTitle: {
    fr: 'Établissements près de vous',
    ar: 'مؤسسات بالقرب منك',
    en: 'Venues near you',
    es: 'Establecimientos cerca de usted',
  },
  none: {
    fr: 'Aucun établissement ne propose encore cette prestation.',
    ar: 'لا تقدم أي مؤسسة هذه الخدمة بعد.',
    en: 'No venue offers this service yet.',
    es: 'Ningún establecimiento ofrece todavía este servicio.',
  },
  nearest: {
    fr: 'Afficher les plus proches de moi',
    ar: 'عرض الأقرب إليّ',
    en: 'Show the ones nearest to me',
    es: 'Ver los más cercanos',
  },
  km: { fr: '{km} km', ar: '{km} كلم', en: '{km} km', es: '{km} km' },
  m: { fr: '{m} m', ar: '{m} م', en: '{m} m', es: '{m} m' },
  directions: { fr: 'Itinéraire', ar: 'المسار', en: 'Directions', es: 'Cómo llegar' },
  book: { fr: 'Réserver', ar: 'حجز', en: 'Book', es: 'Reservar' },
  profile: {
    fr: 'Voir l’établissement',
    ar: 'عرض المؤسسة',
    en: 'See the venue',
    es: 'Ver el establecimiento',
  },
  newPlace: { fr: 'Nouveau', ar: 'جديد', en: 'New', es: 'Nuevo' },
  reviews: { fr: '{n} avis', ar: '{n} تقييم', en: '{n} reviews', es: '{n} opiniones' },
  reviewsOne: { fr: '1 avis', ar: 'تقييم واحد', en: '1 review', es: '1 opinión' },
  place: {
    fr: 'Lieu du rendez-vous',
    ar: 'مكان الموعد',
    en: 'Location',
    es: 'Lugar de la cita',
  },
  onlyOnSite: {
    fr: 'Cet établissement reçoit uniquement sur place : le rendez-vous a lieu chez lui, pas à votre domicile.',
    ar: 'تستقبل هذه المؤسسة في مقرها فقط: الموعد عندها، وليس في منزلك.',
    en: 'This venue does not make home visits: the appointment is there, not at your home.',
    es: 'Este establecimiento solo atiende en su local: la cita es allí, no en su domicilio.',
  },
  placeHint: {
    fr: 'Le rendez-vous a lieu dans l’établissement : pas de frais de déplacement.',
    ar: 'الموعد في المحل: لا توجد مصاريف تنقل.',
    en: 'The appointment is at the venue: no travel fee.',
    es: 'La cita es en el establecimiento: sin gastos de desplazamiento.',
  },
  sortedFromCenter: {
    fr: 'Distances depuis le centre de {city}. Autorisez la localisation pour voir les plus proches.',
    ar: 'المسافات محسوبة من وسط {city}. اسمح بتحديد الموقع لرؤية الأقرب.',
    en: 'Distances from the centre of {city}. Allow location to see the nearest.',
    es: 'Distancias desde el centro de {city}. Permita la ubicación para ver los más cercanos.',
  },
});
