import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const favorites = defineTexts({
  title: { fr: 'Mes favoris', ar: 'المفضلة', en: 'My favourites', es: 'Mis favoritos' },
  empty: {
    fr: 'Aucun favori pour l’instant.',
    ar: 'المفضلة فارغة حاليًا.',
    en: 'No favourites yet.',
    es: 'Todavía no hay favoritos.',
  },
  emptyHint: {
    fr: 'Touchez « Ajouter aux favoris » sur la fiche d’un professionnel ou d’un établissement pour le retrouver ici.',
    ar: 'اضغط على «إضافة إلى المفضلة» في صفحة مهني أو مؤسسة لتجدها هنا.',
    en: 'Tap “Add to favourites” on the page of a professional or a venue to find it here.',
    es: 'Toque «Añadir a favoritos» en la ficha de un profesional o de un establecimiento para encontrarlo aquí.',
  },
  signIn: {
    fr: 'Connectez-vous pour retrouver vos favoris.',
    ar: 'سجّل الدخول لعرض المفضلة.',
    en: 'Sign in to find your favourites.',
    es: 'Inicie sesión para encontrar sus favoritos.',
  },
  remove: { fr: 'Retirer', ar: 'إزالة', en: 'Remove', es: 'Quitar' },
});
