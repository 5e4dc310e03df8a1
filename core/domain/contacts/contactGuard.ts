import { contactFold } from '@/core/domain/contacts/contactFold';
import { contactNormalize } from '@/core/domain/contacts/contactNumberWords';
import { spacedHost, WORD_END, WORD_START, wordPattern } from '@/core/domain/contacts/contactWords';
import { asciiDigits } from '@/core/domain/digits';
import { phoneInNumbers } from '@/core/domain/contacts/phoneInNumbers';
import { settings } from '@/core/domain/settings';

/** Why a text is refused; "NAME_DIGITS" only for names. */
export type ContactKind = 'EMAIL' | 'LINK' | 'SOCIAL' | 'PHONE' | 'NAME_DIGITS';

const { hosts } = settings;

const AT = `(?:@|\\(at\\)|\\[at\\]|\\{at\\}|${WORD_START}(?:arobase|at)${WORD_END})`;
const DOT = `(?:\\.|\\(dot\\)|\\[dot\\]|${WORD_START}(?:dot|point)${WORD_END})`;
const ADDRESS = new RegExp(`[a-z0-9._%+-]\\s*${AT}\\s*[a-z0-9-]+\\s*${DOT}\\s*[a-z]{2}`);
const MAIL_PROVIDER = wordPattern(
  'gmail|hotmail|yahoo|outlook|icloud|gmx|proton|protonmail|yandex|aol|caramail|menara|laposte|' +
    spacedHost(hosts.frenchMail),
);
const AT_PROVIDER = new RegExp(
  `${WORD_START}(?:at|arobase)\\s+(?:gmail|hotmail|yahoo|outlook|icloud|proton)`,
);

const LINK = new RegExp(
  [
    'h\\s*t\\s*t\\s*p\\s*(?:s\\s*)?:\\s*/\\s*/',
    `${WORD_START}www\\s*\\.`,
    spacedHost(hosts.whatsappChat),
    `${spacedHost(hosts.telegram)}\\s*/`,
    spacedHost(hosts.linkShortener),
    spacedHost(hosts.linkInBio),
    WORD_START + spacedHost(hosts.x),
  ].join('|'),
);
const OWN_SITE = new RegExp(spacedHost(settings.siteHost), 'g');
// Looks back from the dot: searching from each word start would take a hostile text for ever.
const DOMAIN = new RegExp(
  `\\.(?<=${WORD_START}[a-z0-9][a-z0-9-]*\\s*\\.)\\s*` +
    '(?:com|ma|fr|net|org|me|ly|io|co|link|site|app|tv|gg|be|to|info|online|store|shop|ee|gl|us|' +
    `es|uk|de)${WORD_END}`,
);

const HANDLE = new RegExp(
  [
    '@\\s*[a-z0-9_.]{2}',
    '#\\d{3}',
    `${WORD_START}[0-9]*[a-z][a-z0-9]*_[a-z0-9_]+${WORD_END}`,
    `${WORD_START}[a-z][a-z0-9]+\\.[a-z][a-z0-9_]+${WORD_END}`,
  ].join('|'),
);
const HANDLE_WORD = wordPattern('pseudo|username|user name|identifiant');

/** Found anywhere in the letters, however they are spaced. */
const NETWORK = new RegExp(
  'whatsap|watsap|wattsap|whatsup|watsup|ouats|wasap|whatapp|whtsp|instagram|instagrm|snapchat|' +
    'telegram|facebook|messenger|tiktok|twitter|discord|skype|linkedin|youtube|pinterest|' +
    'واتس|وتساب|انستغرام|إنستغرام|انستجرام|انستا|إنستا|سناب|تيكتوك|فيسبوك|فايسبوك|ماسنجر|مسنجر|' +
    'تيليجرام|تلغرام|تليجرام|تويتر|يوتيوب|ديسكورد|سكايب',
);
/** Too short or too common to be looked for inside other words. */
const NETWORK_WORD = wordPattern(
  'whtsap|wtsp|wtsap|wsp|wats|whats|insta|insto|snap|snp|fb|viber|wechat|onlyfans|tinder|bumble|' +
    `reddit|twitch|ig|${hosts.x.replace(/\./g, ' ')}`,
);
// "3la" (on) reaches this test as "ela", its digit read as the letter it stands for.
const ON_WHATSAPP = wordPattern('(?:sur|par|en|via|f|fl|ela|ala|dans)\\s+(?:wa|ws|wh|w)');
const ONLY_WHATSAPP = /^[\s?!.]*wa[\s?!.]*$/;
const PHONE_WORD = new RegExp(
  `${WORD_START}(?:gsm|tel|telephone|phone|portable|mobile|fixe)${WORD_END}\\s*(?:[:=]\\s*)?[\\d@]`,
);
const NUMBER_WORD = new RegExp(
  `${WORD_START}(?:numero|num|nmra|nemra|raqm|rqm)${WORD_END}\\s*(?:[:=]\\s*)?(?:[@+0]|212|\\d{5})`,
);
const ARABIC_PHONE_WORD =
  /(?:رقمي|نمرة|نمرتي|نمرا|هاتف|تيليفون|تلفون|تليفون)\D{0,8}\d|رقم\D{0,8}(?:[+0]|212|\d{5})/;

/**
 * What a text gives away, or null when it is fine. `previous` and `earlier` are what the same person
 * wrote before: a number may be spread over several texts. `fullPhonesOnly` is for fields where other
 * numbers are normal.
 */
export function contactProblem(
  text: string | null | undefined,
  previous: string | null = '',
  earlier?: string | null,
  fullPhonesOnly = false,
): Exclude<ContactKind, 'NAME_DIGITS'> | null {
  const normal = contactNormalize(text);
  const letters = joinSpelledWords(digitsAsLetters(normal));

  if (ADDRESS.test(normal) || MAIL_PROVIDER.test(letters) || AT_PROVIDER.test(letters)) {
    return 'EMAIL';
  }
  if (LINK.test(normal) || DOMAIN.test(normal.replace(OWN_SITE, ''))) return 'LINK';
  if (HANDLE.test(normal) || HANDLE_WORD.test(letters) || namesNetwork(letters)) return 'SOCIAL';
  if (ARABIC_PHONE_WORD.test(normal)) return 'PHONE';

  const before = contactNormalize(previous);
  const found = phoneInNumbers({
    text: normal,
    previous: before,
    earlier: earlier === undefined || earlier === null ? before : contactNormalize(earlier),
    fullPhonesOnly,
  });
  return found ? 'PHONE' : null;
}

const MIXED_WORD = wordPattern('(?=[a-z]*\\d)(?=\\d*[a-z])[a-z0-9]+', 'g');
const LETTER_BY_DIGIT = new Map(
  Object.entries({ 0: 'o', 1: 'i', 2: 'z', 3: 'e', 4: 'a', 5: 's', 7: 't' }),
);

/** "wh4ts4pp" as "whatsapp". */
function digitsAsLetters(text: string): string {
  return [...new Set(text.match(MIXED_WORD))].reduce((result, word) => {
    const reading = word.replace(/\d/g, (digit) => LETTER_BY_DIGIT.get(digit) ?? digit);
    return result.split(word).join(reading);
  }, text);
}

const SPELLED_LETTER = new RegExp(
  `${WORD_START}([a-z])${WORD_END}[\\s.*_-]+(?=${WORD_START}[a-z]${WORD_END})`,
  'g',
);

/** "g.m.a i l" as "gmail". */
function joinSpelledWords(text: string): string {
  return text.replace(SPELLED_LETTER, '$1');
}

function namesNetwork(letters: string): boolean {
  return (
    NETWORK.test(letters.replace(/[^a-z0-9\u0600-\u06ff]+/g, '')) ||
    [NETWORK_WORD, ON_WHATSAPP, ONLY_WHATSAPP, PHONE_WORD, NUMBER_WORD].some((pattern) =>
      pattern.test(letters),
    )
  );
}

const NAME_FIELDS = ['first_name', 'last_name', 'name', 'author_display', 'customer_first_name'];

/** As `contactProblem`, with what is normal in that field: no digit in a name, any number in an address. */
export function contactFieldProblem(
  field: string,
  value: string | null | undefined,
): ContactKind | null {
  if (NAME_FIELDS.includes(field) && /\d/.test(asciiDigits(contactFold(value)))) {
    return 'NAME_DIGITS';
  }
  const fullPhonesOnly = field === 'display_name' || /address|line1|details|label/.test(field);
  return contactProblem(value, '', null, fullPhonesOnly);
}
