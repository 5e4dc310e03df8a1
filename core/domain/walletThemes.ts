/*
 * Lists the designs that a loyalty card can have and finds one by its stored id. General themes
 * and founder themes are kept in separate lists, which `ALL_WALLET_THEMES` joins for lookup.
 * `walletTheme` always returns a theme, so a card can be drawn even when the salon has made no
 * choice or its id is unknown. Since ids are stored outside this code, giving an existing id to
 * another design would change the cards of the salons that chose it.
 */
import { brand } from '@/core/domain/brand';
import type { Locale } from '@/core/domain/types';

/** How a salon's loyalty card looks in the client's wallet. */
export interface WalletTheme {
  /** What the server stores as the salon's choice. */
  readonly id: number;
  readonly slug: string;
  /** Kept for the salons that hold a founder number. */
  readonly founder?: true;
  /**
   * The four colours are "#RRGGBB" texts. `text` has to stay readable on `bg`, and `stamp` on
   * `strip`, so change them in pairs.
   */
  readonly bg: string;
  readonly text: string;
  readonly strip: string;
  readonly stamp: string;
  /**
   * One name for each locale: adding a locale to the type makes every theme without that name fail
   * to compile.
   */
  readonly name: Readonly<Record<Locale, string>>;
}

/**
 * Kept as a constant of its own so that the lookup has a fallback that is certain to exist, which
 * an index into the array would not give under strict checks. The same object opens the list
 * below.
 */
const defaultTheme: WalletTheme = {
  id: 1,
  slug: 'beige-bleu',
  bg: '#D2B07C',
  text: '#1E3A6E',
  strip: '#F1E4C8',
  stamp: '#1E3A6E',
  name: { fr: 'Beige et bleu', ar: 'بيج وأزرق', en: 'Beige and blue', es: 'Beige y azul' },
};

/**
 * The themes without the `founder` mark. Their `strip` is chosen by hand, and in each of them it
 * differs from `bg`.
 */
export const WALLET_THEMES: readonly WalletTheme[] = [
  defaultTheme,
  {
    id: 2,
    slug: 'ivoire',
    bg: '#F4EEE2',
    text: '#14274A',
    strip: '#14274A',
    stamp: '#D2B07C',
    name: { fr: 'Ivoire', ar: 'عاجي', en: 'Ivory', es: 'Marfil' },
  },
  {
    id: 3,
    slug: 'bleu-nuit-or',
    bg: '#14274A',
    text: '#D9BC8A',
    strip: '#1E3A6E',
    stamp: '#D9BC8A',
    name: {
      fr: 'Bleu nuit et or',
      ar: 'أزرق ليلي وذهبي',
      en: 'Midnight blue and gold',
      es: 'Azul noche y oro',
    },
  },
  {
    id: 4,
    slug: 'prune',
    bg: '#8A2F58',
    text: '#F4E6D4',
    strip: '#4E1530',
    stamp: '#D2B07C',
    name: { fr: 'Prune Kavo', ar: 'برقوقي Kavo', en: 'Kavo plum', es: 'Ciruela Kavo' },
  },
  {
    id: 5,
    slug: 'noir-or',
    bg: '#151515',
    text: '#D2B07C',
    strip: '#2A2A2A',
    stamp: '#D2B07C',
    name: { fr: 'Noir et or', ar: 'أسود وذهبي', en: 'Black and gold', es: 'Negro y oro' },
  },
  {
    id: 6,
    slug: 'vert-sapin',
    bg: '#1F3D33',
    text: '#EADCC2',
    strip: '#EADCC2',
    stamp: '#1F3D33',
    name: { fr: 'Vert sapin', ar: 'أخضر صنوبري', en: 'Fir green', es: 'Verde abeto' },
  },
];

/**
 * Builds a founder theme from three colours: `strip` takes the value of `bg`, so the card shows
 * one even surface. Theme 7, for example, gets "#480F31" for both. It also sets `founder`, so an
 * entry in the list below cannot lack the mark.
 */
const founderTheme = (
  id: number,
  slug: string,
  { bg, text, stamp }: Pick<WalletTheme, 'bg' | 'text' | 'stamp'>,
  name: WalletTheme['name'],
): WalletTheme => ({ id, slug, founder: true, bg, text, strip: bg, stamp, name });

/**
 * Ids continue from the general themes, 7 to 14. The id also names the image file, so a new theme
 * here needs an image under the same number. The list does not itself check who may choose these
 * designs.
 */
export const FOUNDER_WALLET_THEMES: readonly WalletTheme[] = [
  founderTheme(
    7,
    'founder-prune',
    { bg: '#480F31', text: '#F7E9D1', stamp: '#DEBA83' },
    {
      fr: 'Prune et champagne',
      ar: 'برقوقي وشمبانيا',
      en: 'Plum and champagne',
      es: 'Ciruela y champán',
    },
  ),
  founderTheme(
    8,
    'founder-ivoire',
    { bg: '#F6EEE3', text: '#482710', stamp: '#B5683A' },
    { fr: 'Ivoire et cuivre', ar: 'عاجي ونحاسي', en: 'Ivory and copper', es: 'Marfil y cobre' },
  ),
  founderTheme(
    9,
    'founder-vert',
    { bg: '#0D4327', text: '#F3E8C9', stamp: '#E1C388' },
    {
      fr: 'Vert et champagne',
      ar: 'أخضر وشمبانيا',
      en: 'Green and champagne',
      es: 'Verde y champán',
    },
  ),
  founderTheme(
    10,
    'founder-bleu',
    { bg: '#0F204D', text: '#F0F0EF', stamp: '#D2D6DF' },
    {
      fr: 'Bleu nuit et argent',
      ar: 'أزرق ليلي وفضي',
      en: 'Midnight blue and silver',
      es: 'Azul noche y plata',
    },
  ),
  founderTheme(
    11,
    'founder-obsidienne',
    { bg: '#191714', text: '#F1E5D0', stamp: '#D49A63' },
    {
      fr: 'Obsidienne et bronze',
      ar: 'أسود أوبسيديان وبرونزي',
      en: 'Obsidian and bronze',
      es: 'Obsidiana y bronce',
    },
  ),
  founderTheme(
    12,
    'founder-terracotta',
    { bg: '#B5502F', text: '#FFF3DE', stamp: '#FFF3DE' },
    {
      fr: 'Terracotta et crème',
      ar: 'طيني وقشدي',
      en: 'Terracotta and cream',
      es: 'Terracota y crema',
    },
  ),
  founderTheme(
    13,
    'founder-perle',
    { bg: '#F1F0EC', text: '#303033', stamp: '#47474B' },
    {
      fr: 'Perle et graphite',
      ar: 'لؤلؤي وغرافيتي',
      en: 'Pearl and graphite',
      es: 'Perla y grafito',
    },
  ),
  founderTheme(
    14,
    'founder-aubergine',
    { bg: '#341B4A', text: '#EFE0FF', stamp: '#DCC1F0' },
    {
      fr: 'Aubergine et lilas',
      ar: 'باذنجاني وليلكي',
      en: 'Aubergine and lilac',
      es: 'Berenjena y lila',
    },
  ),
];

/**
 * The general themes come first, which keeps the ids in ascending order. Ids must be unique across
 * both lists, because the lookup stops at the first match.
 */
export const ALL_WALLET_THEMES: readonly WalletTheme[] = [
  ...WALLET_THEMES,
  ...FOUNDER_WALLET_THEMES,
];

/**
 * Null, undefined and unknown ids give the default theme instead of failing: 15 matches no entry,
 * so theme 1 comes back. A caller that must tell an unknown id from a real choice has to compare
 * the returned `id` with the one it passed.
 */
export const walletTheme = (id?: number | null): WalletTheme =>
  ALL_WALLET_THEMES.find((theme) => theme.id === id) ?? defaultTheme;

/**
 * The address is put together without looking the id up, so the caller must pass the id of a
 * founder theme: 9 gives a path that ends in "/wallet/founder/9.png".
 */
export const founderImageUrl = (id: number): string =>
  `${brand.websiteUrl}/wallet/founder/${id}.png`;

/** Founder designs have no lines of text of their own yet. */
export const founderLines = (_id: number): readonly string[] => [];

/** Founder designs have no drawing of their own yet. */
export const founderPath = (_id: number): string => '';
