import { defineTexts } from '@/core/i18n/texts/defineTexts';

export const pro = defineTexts({
  favorite: {
    fr: 'Ajouter aux favoris',
    ar: 'إضافة إلى المفضلة',
    en: 'Add to favourites',
    es: 'Añadir a favoritos',
  },
  favorited: {
    fr: 'Dans vos favoris',
    ar: 'في المفضلة',
    en: 'In your favourites',
    es: 'En sus favoritos',
  },
  verified: {
    fr: 'Profil vérifié',
    ar: 'ملف موثَّق',
    en: 'Verified profile',
    es: 'Perfil verificado',
  },
  experience: {
    fr: '{years} ans d’expérience',
    ar: 'سنوات الخبرة: {years}',
    en: 'Years of experience: {years}',
    es: 'Años de experiencia: {years}',
  },
  missions: {
    fr: '{count} prestations réalisées',
    ar: 'الخدمات المنجزة: {count}',
    en: 'Services completed: {count}',
    es: 'Servicios realizados: {count}',
  },
  noReviews: {
    fr: 'Pas encore d’avis',
    ar: 'لا توجد تقييمات بعد',
    en: 'No reviews yet',
    es: 'Todavía no hay opiniones',
  },
  reviews: { fr: 'Avis', ar: 'التقييمات', en: 'Reviews', es: 'Opiniones' },
  reviewsCount: {
    fr: '{count} avis',
    ar: 'عدد التقييمات: {count}',
    en: '{count} reviews',
    es: '{count} opiniones',
  },
  reviewsCountOne: { fr: '1 avis', ar: 'عدد التقييمات: 1', en: '1 review', es: '1 opinión' },
  about: { fr: 'À propos', ar: 'نبذة', en: 'About', es: 'Acerca de' },
  offers: { fr: 'Prestations', ar: 'الخدمات', en: 'Services', es: 'Servicios' },
  reviewsOnly: {
    fr: 'Avis Kavo : uniquement des clients ayant terminé une réservation. Aucun avis Google mélangé.',
    ar: 'تقييمات Kavo: صادرة فقط عن زبناء أنهوا حجزًا. لا تُخلط بها أي تقييمات من Google.',
    en: 'Kavo reviews: only from clients who have completed a booking. No Google reviews mixed in.',
    es: 'Opiniones de Kavo: solo de clientes que han terminado una reserva. Sin mezclar opiniones de Google.',
  },
  notFound: {
    fr: 'Professionnel introuvable.',
    ar: 'المهني غير موجود.',
    en: 'Professional not found.',
    es: 'Profesional no encontrado.',
  },
  new: { fr: 'Nouveau sur Kavo', ar: 'جديد على Kavo', en: 'New on Kavo', es: 'Nuevo en Kavo' },
});
