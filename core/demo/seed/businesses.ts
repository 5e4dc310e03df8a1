/*
 * Holds the fictitious businesses of the demo as plain constants: seven that work at the
 * customer's home and three salons. An entry's index matters as much as its content, since
 * demoAccounts.ts and history.ts name accounts as `pro:0` or `salon:0`. New entries therefore
 * belong at the end, and demoAccounts.ts needs their index too before they can be signed in to by
 * name.
 */
import type { ProfessionalStatus } from '@/core/api/records';

/**
 * demoTexts.ts uses this constant as a lookup key, so a new wording still finds its translations,
 * which must be reworded by hand.
 */
export const HOME_BIO =
  'Profil fictif, créé pour faire découvrir l’application : il ne correspond à aucun professionnel réel.';
export const SALON_BIO =
  'Établissement fictif, créé pour faire découvrir l’application : il ne correspond à aucun commerce réel.';

/**
 * Checks the list below through `satisfies`, while `as const` keeps the literal types.
 */
interface HomeBusiness {
  name: string;
  categories: readonly string[];
  premium: boolean;
  years: number;
  /**
   * The last entry is the one still pending; history.ts tells the admins that `pro:6`, its index,
   * has sent in its file.
   */
  status: ProfessionalStatus;
  /** Of the catalogue's prices. */
  priceFactor: number;
}

/** The places in these lists are part of the accounts' ids. */
export const homeBusinesses = [
  {
    name: 'Dépannage des Remparts',
    categories: ['plomberie', 'electricite', 'bricolage', 'clim-electromenager'],
    premium: true,
    years: 12,
    status: 'approved',
    priceFactor: 1,
  },
  {
    name: 'Maison & Jardin Amana',
    categories: ['menage', 'jardinage', 'lavage-auto'],
    premium: true,
    years: 8,
    status: 'approved',
    priceFactor: 1,
  },
  {
    name: 'Studio Yasmine à domicile',
    categories: ['barber', 'onglerie', 'beaute-femmes'],
    premium: true,
    years: 6,
    status: 'approved',
    priceFactor: 1.1,
  },
  {
    name: 'Coup de Main du Quartier',
    categories: ['menage', 'bricolage', 'jardinage', 'lavage-auto'],
    premium: false,
    years: 4,
    status: 'approved',
    priceFactor: 0.9,
  },
  {
    name: 'Eau & Lumière Services',
    categories: ['plomberie', 'electricite', 'clim-electromenager'],
    premium: false,
    years: 9,
    status: 'approved',
    priceFactor: 0.95,
  },
  {
    name: 'Beauté Nomade',
    categories: ['barber', 'onglerie', 'beaute-femmes'],
    premium: false,
    years: 3,
    status: 'approved',
    priceFactor: 0.9,
  },
  {
    name: 'Plomberie Nouvelle Source',
    categories: ['plomberie'],
    premium: false,
    years: 2,
    status: 'pending',
    priceFactor: 1,
  },
] as const satisfies readonly HomeBusiness[];

/**
 * pictures.ts lists showcase pictures by the slugs of these names, so renaming a salon means
 * changing its slug there.
 */
export const salonBusinesses = [
  {
    name: 'Salon Fleur du Sud',
    categories: ['beaute-femmes', 'onglerie'],
    address: 'Rue fictive de la Liberté',
    zone: 'gueliz',
    latitude: 31.6362,
    longitude: -8.0118,
  },
  {
    name: 'Barbier de la Place',
    categories: ['barber'],
    address: 'Derb fictif, près de Jemaa el-Fna',
    zone: 'medina',
    latitude: 31.629,
    longitude: -7.9875,
  },
  {
    name: 'Lavage Auto de Targa',
    categories: ['lavage-auto'],
    address: 'Avenue fictive de Targa',
    zone: 'targa',
    latitude: 31.6448,
    longitude: -8.059,
  },
] as const;
