import { menuText as clientMenu } from '@/account/menu/menuText';
import type { Locale } from '@/core/domain/types';
import { SUPPORT_ARTICLES } from '@/core/help/articles';
import { ar, en, es, fr } from '@/core/i18n/allDictionaries';
import { loginPhoneTexts } from '@/core/i18n/loginPhoneTexts';
import { textTables } from '@/core/i18n/textTables';
import { jobTexts } from '@/pro/bookings/texts/jobTexts';
import { menuText as proMenu } from '@/pro/menu/menuText';
import { zonesText } from '@/pro/profile/place/zonesText';
import { wizardText } from '@/pro/profile/wizard/wizardText';
import { workspaceText } from '@/pro/salon/team/workspaceText';
import { importText } from '@/pro/services/import/importText';
import { myQrText, proText, TX } from '@/pro/texts';

/** Quoted, but words of the phone. */
const notOurs = {
  fr: ['Ne pas déranger', 'Kavo'],
  ar: ['عدم الإزعاج', 'Kavo'],
  en: ['Do not disturb', 'Kavo'],
  es: ['No molestar', 'Kavo'],
};

/** Every table has the same texts in the same order in each language. */
const shownIn = (lang: Locale): string[] =>
  textsOf([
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
    notOurs[lang],
  ]);

const textsOf = (value: unknown): string[] =>
  typeof value === 'string' ? [evenSpaces(value)] : Object.values(value ?? {}).flatMap(textsOf);

/** Guides put a space that holds before a French question mark; some labels have a plain one. */
const evenSpaces = (text: string) => text.replaceAll('\u00A0', ' ');

const quotedIn = (line: string) =>
  [...evenSpaces(line).matchAll(/[«“] ?(.+?) ?[»”]/g)].map(([, label = '']) => label);

const shownInFrench = shownIn('fr');

// Where a label stands in the app, the journey through the guides finds out, in French.
it.each(['fr', 'ar', 'en', 'es'] as const)('quotes in %s the labels that French quotes', (lang) => {
  const shown = shownIn(lang);
  const isSameLabel = (french: string | undefined, label: string) =>
    shown.some((text, at) => text === label && shownInFrench[at] === french);

  const others = SUPPORT_ARTICLES.flatMap(({ id, text }) =>
    text[lang].steps.flatMap((step, at) => {
      const french = quotedIn(text.fr.steps[at]!);
      const quoted = quotedIn(step);
      const isSame =
        quoted.length === french.length &&
        quoted.every((label, n) => isSameLabel(french[n], label));
      return isSame ? [] : [`${id}: ${step}`];
    }),
  );
  expect(shown).toHaveLength(shownInFrench.length);
  expect(others).toEqual([]);
});
