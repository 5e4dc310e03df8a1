/** Letters of other scripts that pass for Latin ones, each with the letter that a reader sees. */
const LOOK_ALIKES: readonly (readonly [string, string])[] = [
  ['АВЕКМНОРСТХІЈЅУ', 'abekmhopctxijsy'],
  ['абвегдйклмнопрстуфхјѕԁ', 'abberdiklmhonpctyfxjsd'],
  ['ɡ', 'g'],
  ['αβγδεηικνοπρτυχω', 'abydenikvonptuxw'],
  ['ΑΒΕΗΙΚΜΝΟΡΤΥΧ', 'abehikmnoptyx'],
  ['ᴀʙᴄᴅᴇғɢʜɪᴊᴋʟᴍɴᴏᴘʀꜱᴛᴜᴠᴡʏᴢ', 'abcdefghijklmnoprstuvwyz'],
];

const ACCENTS: readonly (readonly [string, string])[] = [
  ['àáâãäå', 'aaaaaa'],
  ['ç', 'c'],
  ['èéêë', 'eeee'],
  ['ìíîï', 'iiii'],
  ['ñ', 'n'],
  ['òóôõö', 'ooooo'],
  ['ùúûü', 'uuuu'],
  ['ýÿ', 'yy'],
  ['\u2010\u2011\u2012\u2013\u2014\u2015\u2212', '-------'],
];

const replaceLookAlikes = replacer(LOOK_ALIKES);
const replaceAccents = replacer(ACCENTS);

/** The text as a reader sees it, in plain small letters, whatever script or style it was typed in. */
export function contactFold(text: string | null | undefined): string {
  if (!text) return '';
  return replaceAccents(replaceLookAlikes(text.normalize('NFKC')).toLowerCase());
}

function replacer(table: readonly (readonly [string, string])[]) {
  const letters = new Map<string, string>();
  for (const [from, to] of table) {
    Array.from(from).forEach((character, index) => letters.set(character, to.charAt(index)));
  }
  const pattern = new RegExp(`[${[...letters.keys()].join('')}]`, 'g');
  return (text: string) => text.replace(pattern, (found) => letters.get(found) ?? found);
}
