import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const discovery = defineTexts({
  searchHere: {
    fr: 'Rechercher dans cette zone',
    ar: 'البحث في هذه المنطقة',
    en: 'Search this area',
    es: 'Buscar en esta zona',
  },
  privacy: {
    fr: 'Votre position sert uniquement à calculer les distances, sur votre appareil.',
    ar: 'يُستعمل موقعك فقط لحساب المسافات على جهازك.',
    en: 'Your location is only used to compute distances, on your device.',
    es: 'Su ubicación solo se usa para calcular las distancias, en su dispositivo.',
  },
  manual: {
    fr: 'Choisir une position sur la carte',
    ar: 'اختيار موقع على الخريطة',
    en: 'Choose a location on the map',
    es: 'Elegir un lugar en el mapa',
  },
  hideMap: {
    fr: 'Masquer la carte',
    ar: 'إخفاء الخريطة',
    en: 'Hide the map',
    es: 'Ocultar el mapa',
  },
  updatePosition: {
    fr: 'Actualiser ma position',
    ar: 'تحديث موقعي',
    en: 'Update my location',
    es: 'Actualizar mi ubicación',
  },
  kavoPartners: {
    fr: 'Réservables sur Kavo',
    ar: 'قابلة للحجز عبر Kavo',
    en: 'Bookable on Kavo',
    es: 'Reservables en Kavo',
  },
  straightLine: {
    fr: 'à vol d’oiseau',
    ar: 'بخط مستقيم',
    en: 'straight line',
    es: 'en línea recta',
  },
});
