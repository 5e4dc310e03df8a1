import { contactFold } from '@/core/domain/contacts/contactFold';
import { WORD, wordPattern } from '@/core/domain/contacts/contactWords';
import { asciiDigits } from '@/core/domain/digits';

const UNITS = ['un', 'deux', 'trois', 'quatre', 'cinq', 'six', 'sept', 'huit', 'neuf'];
const TEENS = ['onze', 'douze', 'treize', 'quatorze', 'quinze', 'seize'];
const TENS = ['vingt', 'trente', 'quarante', 'cinquante', 'soixante'];

const GAP = '[\\s-]*';
const EIGHTY = `quatre${GAP}vingts?`;

/** Counts from one; 0 when the word is not in the list. */
const rank = (words: readonly string[], word: string | undefined) =>
  word === undefined ? 0 : words.indexOf(word) + 1;

const SEVENTEEN_TO_NINETEEN = wordPattern(
  `(${EIGHTY}${GAP}|soixante${GAP})?dix${GAP}(sept|huit|neuf)`,
  'g',
);
const TEENS_ON_TENS = wordPattern(
  `(?:(${EIGHTY}${GAP})|soixante${GAP}(?:et${GAP})?)(${TEENS.join('|')})`,
  'g',
);
const NINETY = wordPattern(`${EIGHTY}${GAP}dix`, 'g');
const SEVENTY = wordPattern(`soixante${GAP}dix`, 'g');
const EIGHTY_WITH_UNIT = UNITS.map((unit) => wordPattern(`${EIGHTY}${GAP}${unit}`, 'g'));
const EIGHTY_ALONE = wordPattern(EIGHTY, 'g');
const TENS_WITH_UNIT = wordPattern(
  `(${TENS.join('|')})(?:${GAP}(?:et${GAP})?(${UNITS.join('|')})e?)?`,
  'g',
);

const SIMPLE_WORDS = new Map([
  ...TEENS.map((word, index) => [word, String(11 + index)] as const),
  ['dix', '10'],
  ['zero', '0'],
  // "un" is also an article: only digits beside it make it a number.
  ...UNITS.slice(1).map((word, index) => [word, String(2 + index)] as const),
]);

const ONE_BETWEEN = new RegExp(`(?<=\\d\\s)\\s*(?<![${WORD}])une?(?=\\s*\\d)(?![${WORD}])`, 'g');
const ONE_AFTER = new RegExp(`(?<=\\d)\\s+une?(?![${WORD}])`, 'g');
const ONE_BEFORE = new RegExp(`(?<![${WORD}])une?(?=\\s+\\d)`, 'g');

/** English, and Moroccan Arabic as it is typed in Latin letters. */
const OTHER_WORDS = digitsByWord([
  'sifr sfer sefr sfr',
  'one wahed wa7ed wahd wa7d',
  'two jouj joj jooj zouj zoj zuj juj tnin tnine',
  'three tlata tleta tlat tlta tlatha',
  'four rb3a reb3a rab3a arb3a arba3a arba rba3',
  'five khamsa khmsa 5amsa khemsa',
  'setta sta sitta seta',
  'seb3a sb3a sab3a seba sba3',
  'eight tmanya tmenya tmnya tmaniya tmania tmenia',
  'nine tes3a ts3a tes3od ts3od tess3oud tessa3 tsa3oud',
]);

const ARABIC_WORDS = digitsByWord([
  'صفر زيرو',
  'واحد وحدة واحدة',
  'اثنين اثنان إثنين إثنان زوج جوج',
  'ثلاثة ثلاث تلاتة تلاثة ثلاته',
  'أربعة اربعة ربعة أربع اربع ربعه',
  'خمسة خمس خمسه',
  'ستة ست سته سطة',
  'سبعة سبع سبعه',
  'ثمانية ثماني تمنية تمانية ثمانيه',
  'تسعة تسع تسعه',
]);

const EVERY_WORD = new RegExp(`[${WORD}]+`, 'g');
const ARABIC_RUN = /[\u0600-\u06ff]+/g;
const LETTERS_FOR_DIGITS = wordPattern('(?=[oil]*\\d[oil]*\\d)[0-9oil]+', 'g');

/** Folds a text and writes every number that it spells out in digits. */
export function contactNormalize(text: string | null | undefined): string {
  const plain = asciiDigits(contactFold(text).replace(/[\ufe0f\u20e3]/g, ''));
  const counted = replaceWords(replaceCompounds(plain), SIMPLE_WORDS)
    .replace(ONE_BETWEEN, '1')
    .replace(ONE_AFTER, ' 1')
    .replace(ONE_BEFORE, '1');
  return replaceWords(counted, OTHER_WORDS)
    .replace(ARABIC_RUN, (run) => {
      const digit = ARABIC_WORDS.get(run);
      return digit === undefined ? run : ` ${digit} `;
    })
    .replace(LETTERS_FOR_DIGITS, (word) => word.replace(/o/g, '0').replace(/[il]/g, '1'))
    .replace(/[<>]/g, '');
}

/** French builds its numbers from 17 to 99 out of several words; the longest come first. */
function replaceCompounds(text: string): string {
  let result = text;
  if (/soixante|dix/.test(result)) {
    result = result.replace(
      SEVENTEEN_TO_NINETEEN,
      (_, before: string | undefined, unit: string) => `${tensDigit(before)}${rank(UNITS, unit)}`,
    );
  }
  if (/vingt|soixante/.test(result)) {
    result = result
      .replace(
        TEENS_ON_TENS,
        (_, eighty: string | undefined, word: string) => `${eighty ? 9 : 7}${rank(TEENS, word)}`,
      )
      .replace(NINETY, '90')
      .replace(SEVENTY, '70');
  }
  if (/quatre[\s-]*vingt/.test(result)) {
    EIGHTY_WITH_UNIT.forEach((pattern, index) => {
      result = result.replace(pattern, `8${index + 1}`);
    });
    result = result.replace(EIGHTY_ALONE, '80');
  }
  return result.replace(
    TENS_WITH_UNIT,
    (_, tens: string, unit: string | undefined) => `${rank(TENS, tens) + 1}${rank(UNITS, unit)}`,
  );
}

function tensDigit(before: string | undefined): number {
  if (!before) return 1;
  return before.startsWith('quatre') ? 9 : 7;
}

function replaceWords(text: string, digits: ReadonlyMap<string, string>): string {
  return text.replace(EVERY_WORD, (word) => digits.get(word) ?? word);
}

/** The position in the list is the digit. */
function digitsByWord(lists: readonly string[]): ReadonlyMap<string, string> {
  return new Map(
    lists.flatMap((words, digit) => words.split(' ').map((word) => [word, String(digit)] as const)),
  );
}
