/*
 * Keeps the demo's French texts with their Arabic, English and Spanish versions, and translates
 * them when they are shown. Rows store the French text alone; the map finds the others by that
 * exact text, so a changed letter or apostrophe on one side leaves the text in French. `demoText`
 * does the lookup for a given language and `demoNow` for the current one, while `demoExactNow`
 * leaves out the handling of author marks.
 */
import type { Locale } from '@/core/domain/types';
import { demoLocale } from '../demoLocale';
import { HOME_BIO, SALON_BIO } from './businesses';
import { SHOWCASE_REVIEWS, type TranslatedText } from './showcaseReviewTexts';

export { setDemoLocale } from '../demoLocale';
export { SHOWCASE_REVIEWS } from './showcaseReviewTexts';

/**
 * French is left out because it is the key of the map and is returned without a lookup.
 */
type Translations = Omit<TranslatedText, 'fr'>;

export const VITRINE_CAPTION = 'Photo de présentation (démonstration)';
/**
 * Kept apart from the map so that other code can also use the translations directly.
 */
export const VITRINE_CAPTION_I18N: Translations = {
  ar: 'صورة تعريفية (تجريبية)',
  en: 'Showcase photo (demo)',
  es: 'Foto de presentación (demostración)',
};

/** Marks the author of a review that nobody wrote. */
export const DEMO_AUTHOR_SUFFIX = ' (démo)';
/**
 * The leading space belongs to the mark in each language, since `demoText` swaps the whole suffix
 * and adds no space itself.
 */
export const DEMO_AUTHOR_SUFFIX_I18N: Translations = {
  ar: ' (تجريبي)',
  en: ' (demo)',
  es: ' (demo)',
};

/**
 * history.ts stores this as a review's comment, and the map below uses the same constant as its
 * key.
 */
export const HISTORY_REVIEW_COMMENT =
  'Avis fictif de démonstration : intervention rapide et travail soigné.';

/** A client and a barber agree on a time. */
export const BARBER_CHAT: readonly [TranslatedText, TranslatedText, TranslatedText] = [
  {
    fr: 'Bonjour, avez-vous une place samedi ?',
    ar: 'مرحبًا، هل لديك مكان يوم السبت؟',
    en: 'Hello, do you have a slot on Saturday?',
    es: 'Hola, ¿tiene un hueco el sábado?',
  },
  {
    fr: 'Bonjour ! Samedi à 11 h, c’est possible. Coupe et barbe, comme d’habitude ?',
    ar: 'أهلًا! السبت على الساعة 11 ممكن. شعر ولحية كالعادة؟',
    en: 'Hello! Saturday at 11 works. Cut and beard, as usual?',
    es: '¡Hola! El sábado a las 11 es posible. ¿Corte y barba, como siempre?',
  },
  {
    fr: 'Oui, parfait. À samedi !',
    ar: 'نعم، ممتاز. إلى يوم السبت!',
    en: 'Yes, perfect. See you on Saturday!',
    es: 'Sí, perfecto. ¡Hasta el sábado!',
  },
];

/** By French text, exactly as it is stored. */
const translations: ReadonlyMap<string, Translations> = new Map<string, Translations>([
  [
    HOME_BIO,
    {
      ar: 'ملف وهمي أُنشئ للتعريف بالتطبيق: لا يطابق أي مهني حقيقي.',
      en: 'Fictitious profile, created to show the app: it matches no real professional.',
      es: 'Perfil ficticio, creado para mostrar la aplicación: no corresponde a ningún profesional real.',
    },
  ],
  [
    SALON_BIO,
    {
      ar: 'مؤسسة وهمية أُنشئت للتعريف بالتطبيق: لا تطابق أي مؤسسة حقيقية.',
      en: 'Fictitious business, created to show the app: it matches no real business.',
      es: 'Establecimiento ficticio, creado para mostrar la aplicación: no corresponde a ningún negocio real.',
    },
  ],
  [
    HISTORY_REVIEW_COMMENT,
    {
      ar: 'تقييم تجريبي وهمي: تدخل سريع وعمل متقن.',
      en: 'Fictitious demo review: quick visit and careful work.',
      es: 'Opinión ficticia de demostración: intervención rápida y trabajo cuidado.',
    },
  ],
  [
    '12 rue Fictive, résidence Démo',
    {
      ar: 'شارع وهمي 12، إقامة ديمو',
      en: '12 Fictitious Street, Demo Residence',
      es: 'Calle Ficticia 12, residencial Demo',
    },
  ],
  ['Domicile', { ar: 'المنزل', en: 'Home', es: 'Casa' }],
  ['2e étage', { ar: 'الطابق الثاني', en: '2nd floor', es: '2.ª planta' }],
  [
    'Robinet à remplacer sous l’évier',
    {
      ar: 'صنبور يجب تغييره تحت المغسلة',
      en: 'Tap to replace under the sink',
      es: 'Grifo que sustituir bajo el fregadero',
    },
  ],
  [
    'Avant / après (démo)',
    { ar: 'قبل / بعد (تجريبي)', en: 'Before / after (demo)', es: 'Antes / después (demo)' },
  ],
  [
    'Salon rangé et nettoyé (photo de démonstration)',
    {
      ar: 'صالون مرتب ونظيف (صورة تجريبية)',
      en: 'Living room tidied and cleaned (demo photo)',
      es: 'Salón ordenado y limpio (foto de demostración)',
    },
  ],
  [
    'Jardin taillé (photo de démonstration)',
    {
      ar: 'حديقة مُقلَّمة (صورة تجريبية)',
      en: 'Garden trimmed (demo photo)',
      es: 'Jardín podado (foto de demostración)',
    },
  ],
  [
    'Voiture lavée (photo de démonstration)',
    {
      ar: 'سيارة مغسولة (صورة تجريبية)',
      en: 'Car washed (demo photo)',
      es: 'Coche lavado (foto de demostración)',
    },
  ],
  [VITRINE_CAPTION, VITRINE_CAPTION_I18N],
  ...SHOWCASE_REVIEWS.map(({ text }) => [text.fr, text] as const),
  ...BARBER_CHAT.map((line) => [line.fr, line] as const),
]);

/**
 * A text of the demo's data in the reader's language. Any other text comes back as it is, so
 * screens pass all texts through it, whatever the backend.
 */
export function demoText<Text extends string | null | undefined>(
  text: Text,
  locale: Locale,
): Text | string {
  // Null, undefined and empty texts leave here unchanged, as does everything for French readers.
  // Past this line the locale is one that `Translations` has.
  if (!text || locale === 'fr') return text;
  // The whole text is tried before the suffix. "Avant / après (démo)" also ends with the author
  // mark, but has its own entry and so becomes "Before / after (demo)", not "Avant / après
  // (demo)".
  const translation = translations.get(text)?.[locale];
  if (translation) return translation;
  // Only the mark is translated and the name before it stays: for an English reader, "Client
  // (démo)" becomes "Client (demo)".
  return text.endsWith(DEMO_AUTHOR_SUFFIX)
    ? text.slice(0, -DEMO_AUTHOR_SUFFIX.length) + DEMO_AUTHOR_SUFFIX_I18N[locale]
    : text;
}

/** `demoText` in the interface language. */
export const demoNow = <Text extends string | null | undefined>(text: Text): Text | string =>
  demoText(text, demoLocale());

/** For what people type: only whole texts are translated, no author marks. */
export function demoExactNow(text: string): string {
  const locale = demoLocale();
  // A typed text that equals a demo text is translated too: "Domicile" reads "Home" in English.
  // One that merely ends with the author mark stays as typed.
  return locale === 'fr' ? text : (translations.get(text)?.[locale] ?? text);
}
