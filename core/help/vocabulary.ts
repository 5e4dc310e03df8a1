/*
 * Sorts help articles under four subjects and holds the word and article lists that support search
 * and suggestions draw on. An article id goes through `topicOf` to a subject, and `TOPICS` turns
 * that subject into a heading in the reader's language. The rest is constant data, with no state
 * and no order of calls.
 */
import type { FeatureTexts } from '@/core/domain/types';

import type { HelpId } from './helpArticle';

/**
 * `TOPICS` must name each member, so a new subject doesn't compile until it has its texts.
 * `ARTICLE_TOPICS` gives no such reminder.
 */
export type SupportTopic = 'account' | 'booking' | 'payment' | 'activity';

export const TOPICS: Readonly<Record<SupportTopic, FeatureTexts<string>>> = {
  account: {
    fr: 'Compte et sécurité',
    ar: 'الحساب والأمان',
    en: 'Account and security',
    es: 'Cuenta y seguridad',
  },
  booking: {
    fr: 'Rendez-vous et prestations',
    ar: 'المواعيد والخدمات',
    en: 'Appointments and services',
    es: 'Citas y servicios',
  },
  payment: {
    fr: 'Prix et paiements',
    ar: 'الأثمنة والدفع',
    en: 'Prices and payments',
    es: 'Precios y pagos',
  },
  activity: {
    fr: 'Mon activité professionnelle',
    ar: 'نشاطي المهني',
    en: 'My professional activity',
    es: 'Mi actividad profesional',
  },
};

/**
 * Keys are checked against `HelpId`, so a misspelt id fails to compile. The record is partial,
 * though: an article left out raises no error and lands under 'activity'. `candidature`, listed in
 * `TOP_SUPPORT`, gets its subject that way.
 */
const ARTICLE_TOPICS: Readonly<Partial<Record<HelpId, SupportTopic>>> = {
  contact: 'account',
  compte: 'account',
  deconnexion: 'account',
  notifications: 'account',
  securite: 'account',
  'trop-tentatives': 'account',
  bloquer: 'account',
  supprimer: 'account',
  telecharger: 'account',
  langue: 'account',
  'deux-espaces': 'account',
  suspendu: 'account',
  'suspendu-pro': 'account',
  'numero-pro': 'account',
  'numero-client': 'account',
  reserver: 'booking',
  lieu: 'booking',
  annuler: 'booking',
  probleme: 'booking',
  'modifier-heure': 'booking',
  retard: 'booking',
  'appel-sans-reponse': 'booking',
  favoris: 'booking',
  avis: 'booking',
  messages: 'booking',
  ville: 'booking',
  rappels: 'booking',
  'avis-rendez-vous': 'booking',
  prix: 'payment',
  paiement: 'payment',
  revenus: 'payment',
  remboursement: 'payment',
  complement: 'payment',
  deplacement: 'payment',
  promo: 'payment',
  'tarifs-pro': 'payment',
  gratuit: 'payment',
  'complement-pro': 'activity',
  'offres-pro': 'activity',
  'photo-adresse-pro': 'activity',
  'messagerie-pro': 'activity',
  'avis-pro': 'activity',
};

/**
 * Takes any string and always answers with a subject. `Object.hasOwn` keeps out names inherited
 * from `Object.prototype`: a plain lookup of 'constructor' would return a function instead of a
 * subject. So 'prix' gives 'payment', while 'candidature' and 'constructor' both give 'activity'.
 */
export const topicOf = (id: string): SupportTopic =>
  (Object.hasOwn(ARTICLE_TOPICS, id) && ARTICLE_TOPICS[id as HelpId]) || 'activity';

/** Words that a question loses before it is compared, as `normalizeSupport` writes them. */
export const SUPPORT_STOPWORDS: ReadonlySet<string> = new Set(
  `bonjour salut salam merci svp stp please hello hi aide help vous nous tu toi moi etes suis
    sont avez avons ai as faut possible peut peux pourquoi quand quel quelle quels ca cela ce
    c je j me m se s n l d qu que qui quoi application kavo site web sur dans app on in mon ma
    mes ton ta tes votre vos le la les de des du un une comment pour avec ne pas est a au aux
    et ou i my the to how do can is what why where when an of veux voudrais puis faire fait il
    elle y en و في من كيف ما ماذا هل علي كيفاش كيفاه بغيت باغي kifach kifash kifah bghit
    bghina did does not don doesn up hola gracias buenas ayuda ayudame por favor como cual
    cuales cuando donde porque quiero quisiera puedo puede pueden hacer tengo tiene mi mis tus
    su sus el los las una unos unas del al con para es son esta estoy o no te lo`.split(/\s+/),
);

/** Shown when nothing answers a question. */
export const POPULAR_SUPPORT: readonly HelpId[] = [
  'reserver',
  'annuler',
  'probleme',
  'prix',
  'contact',
];

/** The subjects that people ask about most. */
export const TOP_SUPPORT: readonly HelpId[] = [
  'annuler',
  'modifier-heure',
  'retard',
  'prix',
  'paiement',
  'reserver',
  'probleme',
  'compte',
  'candidature',
  'securite',
];
