import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

const ZONES_TEXTS = textTables({
  zones: { fr: 'Vos déplacements', ar: 'تنقلاتك', en: 'Your travel', es: 'Sus desplazamientos' },
  saveZones: { fr: 'Enregistrer', ar: 'حفظ', en: 'Save', es: 'Guardar' },
  currentZones: {
    fr: 'Quartiers couverts actuellement',
    ar: 'الأحياء المشمولة حاليًا',
    en: 'Neighbourhoods currently covered',
    es: 'Barrios cubiertos actualmente',
  },
  baseTitle: {
    fr: 'Votre point de départ',
    ar: 'نقطة انطلاقك',
    en: 'Your starting point',
    es: 'Su punto de partida',
  },
  baseHint: {
    fr: 'Déplacez la carte pour placer le repère là d’où vous partez (domicile, atelier).',
    ar: 'حرّك الخريطة لوضع العلامة على المكان الذي تنطلق منه (المنزل، الورشة).',
    en: 'Move the map to place the pin where you set off from (home, workshop).',
    es: 'Mueva el mapa para colocar el marcador donde sale (casa, taller).',
  },
  radius: {
    fr: 'Jusqu’où vous déplacez-vous ?',
    ar: 'إلى أي مسافة تتنقل؟',
    en: 'How far do you travel?',
    es: '¿Hasta dónde se desplaza?',
  },
  covered: {
    fr: 'Quartiers couverts',
    ar: 'الأحياء المشمولة',
    en: 'Neighbourhoods covered',
    es: 'Barrios cubiertos',
  },
  none: {
    fr: 'Aucun quartier couvert : placez le repère dans Marrakech ou augmentez la distance.',
    ar: 'لا يوجد حي مشمول: ضع العلامة داخل مراكش أو زد المسافة.',
    en: 'No neighbourhood covered: place the pin in Marrakech or increase the distance.',
    es: 'Ningún barrio cubierto: coloque el marcador en Marrakech o aumente la distancia.',
  },
  km: {
    fr: (n: number) => `${n} km`,
    ar: (n: number) => `${n} كم`,
    en: (n: number) => `${n} km`,
    es: (n: number) => `${n} km`,
  },
  needPoint: {
    fr: 'Placez d’abord le repère sur la carte.',
    ar: 'ضع العلامة على الخريطة أولًا.',
    en: 'Place the pin on the map first.',
    es: 'Coloque primero el marcador en el mapa.',
  },
  zonesSaved: {
    fr: 'Zones mises à jour.',
    ar: 'تم تحديث الأحياء.',
    en: 'Areas updated.',
    es: 'Zonas actualizadas.',
  },
  placeTitle: {
    fr: 'Mon lieu de pratique',
    ar: 'مكان ممارستي',
    en: 'My practice place',
    es: 'Mi lugar de práctica',
  },
  placeIntro: {
    fr: 'Salle, club, terrain ou parc où vous recevez vos clients. Avec cette adresse, vous apparaissez dans « Chez le pro ». Vous pouvez continuer à vous déplacer.',
    ar: 'القاعة أو النادي أو الملعب أو المنتزه الذي تستقبل فيه زبناءك. بهذا العنوان تظهر في « عند المهني »، ويمكنك الاستمرار في التنقل.',
    en: 'Gym, club, court or park where you see your clients. With this address, you appear in “At the pro’s”. You can keep travelling too.',
    es: 'Gimnasio, club, pista o parque donde recibe a sus clientes. Con esta dirección aparece en «En el local del pro». Puede seguir desplazándose.',
  },
  address: {
    fr: 'Adresse du lieu',
    ar: 'عنوان المكان',
    en: 'Address of the place',
    es: 'Dirección del lugar',
  },
  addressPh: {
    fr: 'Ex. : Club de tennis, avenue…',
    ar: 'مثال: نادي التنس، شارع…',
    en: 'E.g. Tennis club, avenue…',
    es: 'Ej.: Club de tenis, avenida…',
  },
  public: {
    fr: 'Cette adresse et sa position sont visibles des clients : ni numéro, ni e-mail, ni réseau social, ni lien (refusés).',
    ar: 'هذا العنوان وموقعه ظاهران للزبناء: لا رقم هاتف ولا بريد إلكتروني ولا حساب تواصل اجتماعي ولا رابط (مرفوضة).',
    en: 'This address and its position are visible to clients: no phone number, e-mail, social network or link (refused).',
    es: 'Esta dirección y su posición son visibles para los clientes: ni teléfono, ni correo, ni red social, ni enlace (rechazados).',
  },
  placeSave: {
    fr: 'Enregistrer le lieu',
    ar: 'حفظ المكان',
    en: 'Save the place',
    es: 'Guardar el lugar',
  },
  placeRemove: {
    fr: 'Retirer ce lieu',
    ar: 'حذف هذا المكان',
    en: 'Remove this place',
    es: 'Quitar este lugar',
  },
  placeSaved: {
    fr: 'Lieu de pratique enregistré : vous apparaissez dans « Chez le pro ».',
    ar: 'تم حفظ مكان الممارسة: تظهر الآن في « عند المهني ».',
    en: 'Practice place saved: you appear in “At the pro’s”.',
    es: 'Lugar de práctica guardado: aparece en «En el local del pro».',
  },
  placeRemoved: {
    fr: 'Lieu de pratique retiré : vous n’apparaissez plus dans « Chez le pro ».',
    ar: 'تم حذف مكان الممارسة: لم تعد تظهر في « عند المهني ».',
    en: 'Practice place removed: you no longer appear in “At the pro’s”.',
    es: 'Lugar de práctica quitado: ya no aparece en «En el local del pro».',
  },
  placeRemoveAsk: {
    fr: 'Retirer ce lieu ?',
    ar: 'حذف هذا المكان؟',
    en: 'Remove this place?',
    es: '¿Quitar este lugar?',
  },
  placeRemoveWhy: {
    fr: 'Vous n’apparaîtrez plus dans « Chez le pro ». Vos déplacements ne changent pas.',
    ar: 'لن تظهر بعد الآن في « عند المهني ». تنقلاتك لا تتغير.',
    en: 'You will no longer appear in “At the pro’s”. Your travel area does not change.',
    es: 'Ya no aparecerá en «En el local del pro». Su zona de desplazamiento no cambia.',
  },
  mapTitle: {
    fr: 'Position exacte du lieu',
    ar: 'الموقع الدقيق للمكان',
    en: 'Exact location of the place',
    es: 'Ubicación exacta del lugar',
  },
  mapHint: {
    fr: 'Déplacez la carte pour placer le repère sur l’entrée du lieu.',
    ar: 'حرّك الخريطة لوضع العلامة على مدخل المكان.',
    en: 'Move the map to place the pin on the entrance of the place.',
    es: 'Mueva el mapa para colocar el marcador en la entrada del lugar.',
  },
  mapLocate: {
    fr: 'Utiliser ma position (je suis sur place)',
    ar: 'استعمل موقعي (أنا في المكان)',
    en: 'Use my location (I am there)',
    es: 'Usar mi ubicación (estoy en el lugar)',
  },
  badAddress: {
    fr: 'Adresse de 3 à 200 caractères, et le repère placé dans un quartier desservi.',
    ar: 'عنوان من 3 إلى 200 حرف، والعلامة داخل حي مخدوم.',
    en: 'Address of 3 to 200 characters, with the pin in a served neighbourhood.',
    es: 'Dirección de 3 a 200 caracteres, con el marcador en un barrio atendido.',
  },
  privacy: {
    fr: 'Position utilisée pour calculer les quartiers couverts ; elle n’est jamais montrée aux clients.',
    ar: 'يُستعمل الموقع لحساب الأحياء المشمولة، ولا يُعرض أبدًا على الزبناء.',
    en: 'Position used to calculate the neighbourhoods covered; it is never shown to clients.',
    es: 'Posición usada para calcular los barrios cubiertos; nunca se muestra a los clientes.',
  },
});

/** Of the panels about where a professional works. */
export const zonesText = (locale: string): (typeof ZONES_TEXTS)['fr'] =>
  textsFor(ZONES_TEXTS, locale);
