import type { Locale } from '@/core/domain/types';

export type HelpAudience = 'client' | 'pro';

export interface HelpText {
  title: string;
  /** One sentence. */
  summary: string;
  /** Plain text, each a paragraph; the screen numbers them. */
  steps: readonly string[];
}

export interface HelpArticle {
  id: string;
  audience: HelpAudience;
  text: Readonly<Record<Locale, HelpText>>;
}

/** Every guide, in the order in which help lists them, and whom it is written for. */
export const HELP_AUDIENCES = {
  reserver: 'client',
  lieu: 'client',
  prix: 'client',
  paiement: 'client',
  annuler: 'client',
  probleme: 'client',
  compte: 'client',
  candidature: 'pro',
  agenda: 'pro',
  equipe: 'pro',
  fidelite: 'pro',
  revenus: 'pro',
  deconnexion: 'client',
  notifications: 'client',
  remboursement: 'client',
  favoris: 'client',
  avis: 'client',
  messages: 'client',
  complement: 'client',
  deplacement: 'client',
  ville: 'client',
  promo: 'client',
  bloquer: 'client',
  supprimer: 'client',
  telecharger: 'client',
  langue: 'client',
  rappels: 'client',
  'deux-espaces': 'pro',
  'lien-pro': 'pro',
  'tarifs-pro': 'pro',
  gratuit: 'pro',
  contact: 'client',
  'modifier-heure': 'client',
  retard: 'client',
  securite: 'client',
  suspendu: 'client',
  'suspendu-pro': 'pro',
  'appel-sans-reponse': 'client',
  'trop-tentatives': 'client',
  'langue-pro': 'pro',
  'avis-rendez-vous': 'client',
  'numero-pro': 'pro',
  'complement-pro': 'pro',
  'offres-pro': 'pro',
  'photo-adresse-pro': 'pro',
  'numero-client': 'client',
  'messagerie-pro': 'pro',
  'avis-pro': 'pro',
} as const satisfies Record<string, HelpAudience>;

export type HelpId = keyof typeof HELP_AUDIENCES;

/** All guides in one language: one that is missing does not compile. */
export type HelpTexts = Readonly<Record<HelpId, HelpText>>;

export const HELP_IDS = Object.keys(HELP_AUDIENCES) as HelpId[];
