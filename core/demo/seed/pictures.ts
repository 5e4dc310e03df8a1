/*
 * Names the demo's pictures once, through `demoPicture`, and groups them by use: a
 * before-and-after picture, gallery photos with captions, and showcase pictures by business.
 */
import { demoPicture } from '@/platform/demoPicture';

export const BEFORE_AFTER_PICTURE = demoPicture('avant-apres');

/**
 * The captions are keys in demoTexts.ts, so a rewording must be made in both places.
 */
export const DEMO_GALLERY_PUBLISHED: readonly { caption: string; jpeg: string }[] = [
  { caption: 'Salon rangé et nettoyé (photo de démonstration)', jpeg: demoPicture('salon') },
  { caption: 'Jardin taillé (photo de démonstration)', jpeg: demoPicture('jardin') },
  { caption: 'Voiture lavée (photo de démonstration)', jpeg: demoPicture('voiture') },
];

/** A business's showcase picture, by the slug of its name. */
export const DEMO_VITRINES: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  [
    'depannage-des-remparts',
    'maison-jardin-amana',
    'studio-yasmine-a-domicile',
    'coup-de-main-du-quartier',
    'eau-lumiere-services',
    'beaute-nomade',
    'salon-fleur-du-sud',
    'barbier-de-la-place',
    'lavage-auto-de-targa',
  ].map((slug) => [slug, demoPicture(slug)]),
);
