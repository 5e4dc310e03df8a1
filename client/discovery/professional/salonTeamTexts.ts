import type { FeatureTexts } from '@/core/domain/types';

interface SalonTeamTexts {
  title: string;
  isFavorite: string;
  addFavorite: string;
  /** The member's name follows. */
  bookWith: string;
}

export const salonTeamTexts: FeatureTexts<SalonTeamTexts> = {
  fr: {
    title: 'Avec qui au salon ?',
    isFavorite: 'Mon professionnel favori',
    addFavorite: 'Garder en favori',
    bookWith: 'Réserver avec',
  },
  ar: {
    title: 'مع من؟',
    isFavorite: 'المفضل',
    addFavorite: 'إضافة للمفضل',
    bookWith: 'حجز مع',
  },
  en: {
    title: 'Your salon team',
    isFavorite: 'Favorite',
    addFavorite: 'Save favorite',
    bookWith: 'Book with',
  },
  es: {
    title: 'El equipo de su salón',
    isFavorite: 'Favorito',
    addFavorite: 'Guardar como favorito',
    bookWith: 'Reservar con',
  },
};
