/*
 * Assembles small pattern sources into an ordered list of rules, which `contactNeutralize` applies
 * one after another, each to the result of the one before. Every rule swaps a number with an
 * everyday meaning for a word without digits, so later rules can't read it again. The conditions
 * around the numbers matter as much as the numbers: they keep the groups of a phone number from
 * passing as a day, an hour or a flat.
 */
import { WORD, WORD_END, WORD_START, wordPattern } from '@/core/domain/contacts/contactWords';

/**
 * Has no limits of its own: in "123" it would find a day, so each rule must add what may stand
 * before and after.
 */
const DAY = '(?:0?[1-9]|[12]\\d|3[01])';
const MONTH = '(?:0?[1-9]|1[0-2])';
/**
 * Two digits are tried before one, so "14" is read whole.
 */
const HOUR = '(?:[01]\\d|2[0-3]|\\d)';
const MINUTES = '[0-5]\\d';
const SHORT_DATE = `${DAY}/${MONTH}(?:/\\d{2,4})?`;

const SEPARATOR = '[\\s.,/:_-]';
/**
 * Refuses a match when another digit follows within three separators, as in "06/12 34", where the
 * date would be part of a longer number.
 */
const NOT_BEFORE_NUMBER = `(?!${SEPARATOR}{0,3}\\d)`;
/**
 * Lets a slash through: "appartement 12/3" still counts as a house number, while "appartement 12
 * 34" doesn't.
 */
const NOT_BEFORE_NUMBER_OR_SLASH = '(?![\\s.,:_-]{0,3}\\d)';

const CITIES =
  'casablanca|casa|marrakech|marrakesh|rabat|sale|fes|fez|tanger|tangier|agadir|meknes|oujda|' +
  'kenitra|tetouan|temara|safi|mohammedia|el jadida|eljadida|beni mellal|nador|taza|settat|' +
  'berrechid|khouribga|essaouira|ouarzazate|larache|guelmim|laayoune|dakhla|ifrane|errachidia|' +
  'tiznit|taroudant|inezgane|ait melloul|tamansourt|benguerir|skhirat|bouskoura|dar bouazza|' +
  'bouznika|martil|mdiq|chefchaouen|al hoceima|azrou|midelt|zagora|maroc|morocco';

const MONTH_NAMES =
  'janvier|fevrier|mars|avril|mai|juin|juillet|aout|septembre|octobre|novembre|decembre|' +
  'janv|fev|avr|juil|sept|oct|nov|dec';

/**
 * These make a bare number a day, as in "le 12"; "le 06 12" is left alone because more digits
 * follow.
 */
const DAY_WORDS = 'le|les|du|au|jusqu au|lundi|mardi|mercredi|jeudi|vendredi|samedi|dimanche';

/**
 * Stand after their number, as in "150 dh"; the words of `NUMBERED_THINGS` stand before it.
 */
const UNITS =
  'dhs?|mad|dirhams?|درهم|دراهم|kms?|m|kg|min|mn|minutes?|heures?|h|ans?|mois|jours?|semaines?|' +
  'personnes?|pers|seances?|fois|places?|pieces?|metres?|m2|etages?|enfants?|repetitions?|reps?|' +
  'series?';

const NUMBERED_THINGS =
  'appartement|appart|appt|app|apt|bloc|block|etage|code|digicode|interphone|immeuble|imm|n|no|' +
  'lot|lotissement|villa|porte|rue|residence|res|km|route|bureau|bp|groupe|gr|secteur|tranche|' +
  'riad|derb|hay|zone|numero de porte|maison|batiment|bat|entree|escalier|chambre|salle|terrain|' +
  'court|budget|prix|tarif|total|reste|rendu|seances?|lecon|cours|niveau|taille|pointure|age|' +
  'poids|serie|repetition';

/** A word that stands alone, not as a group of a longer number such as "06 12 10:30". */
const standalone = (source: string) =>
  new RegExp(
    `${WORD_START}(?<!\\d${SEPARATOR}{0,3})(?:${source})(?<=[${WORD}])${WORD_END}${NOT_BEFORE_NUMBER}`,
    'g',
  );

/** A number after one of these words. Looking back from the digits is far faster than from the words. */
const numberAfter = (words: string, number: string, condition: string) =>
  new RegExp(`(?=\\d)(?<=${WORD_START}(?:${words})\\s+)${number}${WORD_END}${condition}`, 'g');

/**
 * Order matters. A date with its time comes before either alone: in "12/05 14:30" each half has
 * digits beside it, so `standalone` would refuse both. The spaces around the new words keep them
 * from running into their neighbours. The patterns are global and shared between calls, so use
 * them with `replace`, which starts afresh; `test` would carry on from its last position.
 */
const RULES: readonly (readonly [RegExp, string])[] = [
  [wordPattern(`[1-9]\\d{4}(?=[\\s,.-]+(?:${CITIES})${WORD_END})`, 'g'), ' qpostal '],
  [standalone(`${SHORT_DATE}\\s+(?:a\\s+)?${HOUR}\\s*[:h]\\s*(?:${MINUTES})?`), ' qdate '],
  [standalone(`${DAY}[\\s./-]${MONTH}[\\s./-](?:19|20)\\d{2}`), ' qdate '],
  [standalone(`${HOUR}\\s*[h:]\\s*(?:${MINUTES})?`), ' qheure '],
  [wordPattern(`${HOUR}h(?:${MINUTES})?`, 'g'), ' qheure '],
  [standalone(SHORT_DATE), ' qdate '],
  [wordPattern(`${DAY}\\s+(?:${MONTH_NAMES})`, 'g'), ' qdate '],
  [numberAfter(DAY_WORDS, DAY, NOT_BEFORE_NUMBER_OR_SLASH), ' qdate '],
  [
    numberAfter(
      'a|vers|avant|apres|entre|ou|et|de',
      HOUR,
      `(?=\\s+(?:ou|et|a|heures?|h)${WORD_END}|\\s*(?:$|[,.;!?]))`,
    ),
    ' qheure ',
  ],
  [new RegExp(`${WORD_START}\\d+(?:[.,]\\d+)?\\s*(?:%|(?:${UNITS})${WORD_END})`, 'g'), ' qprix '],
  [numberAfter(NUMBERED_THINGS, '\\d+', NOT_BEFORE_NUMBER_OR_SLASH), ' qadresse '],
];

/**
 * Puts words in the place of dates, times, prices, quantities and house numbers, so that the digits
 * left over are worth a suspicion. Expects a text from `contactNormalize`.
 */
export function contactNeutralize(text: string): string {
  // Each rule needs a digit, so a text without one can skip them all.
  if (!/\d/.test(text)) return text;
  // "150 dh, appartement 12" loses its price to "qprix" and its 12 to "qadresse", while
  // "appartement" itself stays, as it is only looked back at.
  return RULES.reduce((result, [pattern, word]) => result.replace(pattern, word), text);
}
