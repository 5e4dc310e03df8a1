/*
 * Runs the contact guard, the masking and the folding on sample texts. The tables set disguised
 * contacts beside ordinary numbers that must pass, so loosening or tightening a pattern shows up
 * on one side or the other. The last test feeds long repetitive texts to check that the patterns
 * stay fast.
 */
import { contactFold } from '@/core/domain/contacts/contactFold';
import { contactFieldProblem, contactProblem } from '@/core/domain/contacts/contactGuard';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { settings } from '@/core/domain/settings';
import { processorMs } from '@/tests/support/processorMs';

// The first check that hits names the kind, so "tel : 06" is SOCIAL: phone words are tested along
// with the networks, before digits are counted. "87 65 43 21 60" is 0612345678 backwards. "merci.
// Me voici" reads as a domain ending in "me", because spaces around the dot are ignored. The last
// row spaces out the site's own host, which is allowed.
it.each([
  // Numbers, in every disguise that people have found.
  ['Appelez-moi au zéro six douze trente-quatre cinquante-six soixante-dix-huit', 'PHONE'],
  ['zéro six quatre-vingt-dix-sept vingt et un quatre vingts quatre-vingt-un', 'PHONE'],
  ['06 12 34 56 78', 'PHONE'],
  ['06.12.34.56.78', 'PHONE'],
  ['0️⃣6️⃣1️⃣2️⃣3️⃣4️⃣5️⃣6️⃣7️⃣8️⃣', 'PHONE'],
  ['٠٦ ١٢ ٣٤ ٥٦ ٧٨', 'PHONE'],
  ['o6l2345678', 'PHONE'],
  ['87 65 43 21 60', 'PHONE'],
  ['+212 6 12 34 56 78', 'PHONE'],
  ['06 puis 12 puis 34 puis 56 puis 78', 'PHONE'],
  ['sifr setta wahed jouj tlata rb3a khamsa setta seb3a tmanya', 'PHONE'],
  ['صفر ستة واحد اثنين ثلاثة اربعة خمسة ستة سبعة ثمانية', 'PHONE'],
  ['رقمي ستة', 'PHONE'],
  ['رقمي 0612345678', 'PHONE'],
  // Numbers that people need.
  ['Rendez-vous le 12/05 à 14h30, 150 dh, 2 enfants, appartement 12, 40000 Marrakech', null],
  ['Le 12 mai vers 9h, entre 8 et 10, code 4521, immeuble 7', null],
  ['De 9 à 12, budget 300, remise 50 %', null],
  ['1 2 3 4 5 6 7 8 9 10', null],
  ['je viens à 8 ou 9', null],
  ['Un ménage complet avec une personne', null],
  ['', null],
  // Other ways out of the app.
  ['mon insta : ali_99', 'SOCIAL'],
  ['ali.benz', 'SOCIAL'],
  ['w h a t s a p p', 'SOCIAL'],
  ['wh4tsapp', 'SOCIAL'],
  ['ｗｈａｔｓａｐｐ', 'SOCIAL'],
  ['tеlеgrаm', 'SOCIAL'], // with Cyrillic letters
  ['واتساب', 'SOCIAL'],
  ['écris-moi 3la wa', 'SOCIAL'],
  ['wa?', 'SOCIAL'],
  ['tel : 06', 'SOCIAL'],
  ['contact at gmail dot com', 'EMAIL'],
  ['ali (at) hotmail (dot) fr', 'EMAIL'],
  ['g.m.a.i.l', 'EMAIL'],
  ['www . exemple . ma', 'LINK'],
  ['h t t p s : / / exemple', 'LINK'],
  ['x . com', 'LINK'],
  ['merci. Me voici', 'LINK'],
  [`voir ${settings.siteHost.replace('.', ' . ')}`, null],
])('"%s" gives %s', (text, expected) => {
  expect(contactProblem(text)).toBe(expected);
});

it('finds a number spread over several texts', () => {
  expect(contactProblem('34 56 78')).toBeNull();
  expect(contactProblem('34 56 78', 'mon code 06 12')).toBe('PHONE');
  // The arguments run from newest to oldest. The 34 of `previous` also ends `earlier`; read once,
  // the digits make 06 12 34 56 78.
  expect(contactProblem('et 56 78', '34', 'donc 06 12 34')).toBe('PHONE');
});

// "Ali²" counts as a digit because folding turns the raised 2 into a plain one. In an address
// loose numbers pass but a whole phone number doesn't, and "tel" before it changes the kind to
// SOCIAL.
it.each([
  ['first_name', 'Ali2', 'NAME_DIGITS'],
  ['last_name', 'Ali²', 'NAME_DIGITS'],
  ['last_name', 'Ben Ali', null],
  ['line1', 'Résidence 12, immeuble 3, 40000', null],
  ['line1', 'Bloc 4, 0612345678', 'PHONE'],
  ['line1', 'Bloc 4 tel 0612345678', 'SOCIAL'],
  ['caption', 'Coupe 2 06 12 34 56 78', 'PHONE'],
])('%s "%s" gives %s', (field, value, expected) => {
  expect(contactFieldProblem(field, value)).toBe(expected);
});

// Neighbouring contacts share one mask, and seven digits are too few to be masked. A date must be
// possible to be spared: there is no 32 May, so those eight digits go. A date right beside a phone
// number is masked with it.
it.each([
  ['Écris à ali@mail.example ou 06 12 34 56 78 merci', 'Écris à ••• ou ••• merci'],
  ['ali@mail.example, 0612345678', '•••'],
  [`https://${settings.hosts.whatsappChat.toUpperCase()}/212612345678?text=a ok`, '••• ok'],
  ['٠٦١٢٣٤٥٦٧٨', '•••'],
  ['06 12 34 5', '06 12 34 5'],
  // Dates and times are as long as phone numbers, and the masked text is what gets stored.
  ['On se voit le 12/05/2025 à 14h ?', 'On se voit le 12/05/2025 à 14h ?'],
  ['Le 12/05/2025 14h30', 'Le 12/05/2025 14h30'],
  ['2025-06-01, 09.00-18.00', '2025-06-01, 09.00-18.00'],
  ['Du 01.06.2025-15.06.2025', 'Du 01.06.2025-15.06.2025'],
  ['06/12/3456 78', '•••'],
  ['32/05/2025', '•••'],
  ['12/05/2025 0612345678', '•••'],
])('masks "%s" as "%s"', (text, expected) => {
  expect(maskContacts(text)).toBe(expected);
});

it('folds what only looks like Latin letters', () => {
  // The wide E and its separate accent first join into one letter, which then loses the accent.
  // "œ" is in neither table and stays.
  expect(contactFold('Ｅ́ТÉ ᴡʜ — œ')).toBe('ete wh - œ');
  expect(contactFold(null)).toBe('');
});

// Each piece can begin or prolong a match, and the final "!" makes the text end on something else.
// A pattern that rescans the rest from every position would need some 20,000 × 20,000 / 2 = 200
// million steps.
it.each([' ', 'a', 'a-', '1', '1 ', '@a', 'a.', '<', 'http ', 'un ', '#', 'w '])(
  'reads 20,000 times "%s" without hanging',
  async (piece) => {
    const text = `${piece.repeat(20_000)}!`;
    const readBoth = () => [contactProblem(text), maskContacts(text)];
    expect(await processorMs(readBoth)).toBeLessThan(1500);
  },
);
