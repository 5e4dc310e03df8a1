import { menuText as clientMenu } from '@/account/menu/menuText';
import { loginPhoneTexts } from '@/core/i18n/loginPhoneTexts';
import { ar, en, es, fr } from '@/core/i18n/allDictionaries';
import { textTables } from '@/core/i18n/textTables';
import { jobTexts } from '@/pro/bookings/texts/jobTexts';
import { menuText as proMenu } from '@/pro/menu/menuText';
import { workspaceText } from '@/pro/salon/team/workspaceText';
import { wizardText } from '@/pro/profile/wizard/wizardText';
import { zonesText } from '@/pro/profile/place/zonesText';
import { importText } from '@/pro/services/import/importText';
import { myQrText, proText, TX } from '@/pro/texts';

import { SUPPORT_ARTICLES } from '@/core/help/articles';

/** Guides put a space that holds before a French question mark; some labels have a plain one. */
const evenSpaces = (text: string) => text.replaceAll('\u00A0', ' ');

const collect = (value: unknown): string[] =>
  typeof value === 'string' ? [evenSpaces(value)] : Object.values(value ?? {}).flatMap(collect);

/** Quoted, but words of the phone. */
const notOurs = ['Ne pas déranger', 'عدم الإزعاج', 'Do not disturb', 'No molestar', 'Kavo'];

it.each(['fr', 'ar', 'en', 'es'] as const)('quotes what the app shows in %s', (lang) => {
  const shown = new Set(
    collect([
      { fr, ar, en, es }[lang],
      clientMenu(lang),
      proMenu(lang),
      proText(lang),
      TX[lang],
      myQrText(lang),
      wizardText(lang),
      workspaceText(lang),
      zonesText(lang),
      importText(lang),
      textTables(loginPhoneTexts)[lang],
      textTables(jobTexts)[lang],
    ]),
  );
  const quoted = SUPPORT_ARTICLES.flatMap(({ id, text: { [lang]: guide } }) =>
    [guide.summary, ...guide.steps].flatMap((line) =>
      [...line.matchAll(/[«“]\u00A0?(.+?)\u00A0?[»”]/g)].map((match) => `${id}: ${match[1]}`),
    ),
  );
  const unknown = quoted.filter((quote) => {
    const label = evenSpaces(quote.slice(quote.indexOf(': ') + 2));
    return !shown.has(label) && !notOurs.includes(label);
  });
  expect(quoted.length).toBeGreaterThan(100);
  expect(unknown).toEqual([]);
});
