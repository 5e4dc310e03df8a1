import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const place = defineTexts({
  atPro: { fr: 'Chez le pro', ar: 'عند المهني', en: 'At the pro’s', es: 'En el local del pro' },
  outdoor: {
    fr: 'Point de rendez-vous',
    ar: 'نقطة لقاء',
    en: 'Meeting point',
    es: 'Punto de encuentro',
  },
  meetTitle: {
    fr: 'Lieu du rendez-vous',
    ar: 'مكان الموعد',
    en: 'Meeting point',
    es: 'Lugar de la cita',
  },
  meetHint: {
    fr: 'Indiquez où retrouver le professionnel\u00a0: un parc, une place ou un autre lieu facile à trouver.',
    ar: 'حدّد أين ستلتقي بالمهني: حديقة أو ساحة أو مكان آخر يسهل إيجاده.',
    en: 'Say where to meet the professional: a park, a square or another place that is easy to find.',
    es: 'Indique dónde encontrarse con el profesional: un parque, una plaza u otro lugar fácil de encontrar.',
  },
  here: {
    fr: 'Ma position actuelle',
    ar: 'موقعي الحالي',
    en: 'My current location',
    es: 'Mi ubicación actual',
  },
  onMap: {
    fr: 'Un point sur la carte',
    ar: 'نقطة على الخريطة',
    en: 'A point on the map',
    es: 'Un punto en el mapa',
  },
  meetLabel: {
    fr: 'Lieu du rendez-vous',
    ar: 'مكان الموعد',
    en: 'Meeting point',
    es: 'Lugar de la cita',
  },
  proPlaceHint: {
    fr: 'La séance a lieu à l’adresse du professionnel (salle, club) : vous vous y rendez.',
    ar: 'تُقام الحصة في عنوان المهني (قاعة أو نادٍ): تنتقل أنت إليه.',
    en: 'The session takes place at the professional’s address (gym, club): you go there.',
    es: 'La sesión tiene lugar en la dirección del profesional (sala, club): usted se desplaza hasta allí.',
  },
  readingAddress: {
    fr: 'Lecture de l’adresse…',
    ar: 'جارٍ قراءة العنوان…',
    en: 'Reading the address…',
    es: 'Leyendo la dirección…',
  },
  addressRead: {
    fr: 'Adresse lue sur la carte : vérifiez-la ou corrigez-la.',
    ar: 'تمت قراءة العنوان من الخريطة: تحقق منه أو صحّحه.',
    en: 'Address read from the map: check or correct it.',
    es: 'Dirección leída en el mapa: revísela o corríjala.',
  },
  addressKept: {
    fr: 'Adresse conservée. Pour la relire sur la carte, videz ce champ puis déplacez le repère.',
    ar: 'تم الاحتفاظ بالعنوان. لقراءته من الخريطة، افرغ هذا الحقل ثم حرّك العلامة.',
    en: 'Address kept. To read it again from the map, clear this field then move the pin.',
    es: 'Dirección conservada. Para leerla de nuevo en el mapa, vacíe este campo y mueva el marcador.',
  },
  addressUnread: {
    fr: 'Adresse introuvable à cet endroit : écrivez-la.',
    ar: 'لم نجد عنوانًا في هذا المكان: اكتبه.',
    en: 'No address found here: please type it.',
    es: 'No se ha encontrado ninguna dirección aquí: escríbala.',
  },
  detailsTitle: {
    fr: 'Précisions (facultatif)',
    ar: 'تفاصيل (اختياري)',
    en: 'Details (optional)',
    es: 'Detalles (opcional)',
  },
  floor: { fr: 'Étage', ar: 'الطابق', en: 'Floor', es: 'Planta' },
  floorPh: { fr: 'Ex. 3', ar: 'مثال: 3', en: 'e.g. 3', es: 'p. ej. 3' },
  door: {
    fr: 'Porte ou appartement',
    ar: 'الباب أو الشقة',
    en: 'Door or flat',
    es: 'Puerta o piso',
  },
  doorPh: { fr: 'Ex. 12, B', ar: 'مثال: 12، B', en: 'e.g. 12, B', es: 'p. ej. 12, B' },
  landmark: { fr: 'Point de repère', ar: 'علامة قريبة', en: 'Landmark', es: 'Punto de referencia' },
  landmarkPh: {
    fr: 'Ex. face à la pharmacie',
    ar: 'مثال: مقابل الصيدلية',
    en: 'e.g. opposite the pharmacy',
    es: 'p. ej. frente a la farmacia',
  },
});
