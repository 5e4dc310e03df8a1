import type { FeatureTexts, Locale } from '@/core/domain/types';

import { setApart } from './setApart';

type PlainText = string | readonly [string, ...string[]];
type Text = PlainText | ((...values: never[]) => PlainText);

/** Texts with their four languages side by side: one that is missing does not compile. */
export interface TextRows {
  readonly [key: string]: FeatureTexts<Text> | TextRows;
}

/** The same texts in one language. */
export type TextTable<Rows> = {
  readonly [Key in keyof Rows]: Rows[Key] extends FeatureTexts<infer Value>
    ? Value
    : TextTable<Rows[Key]>;
};

/** The words of many texts are fixed: GLOSSARY.md says which, and how to write the free ones. */
export const textTables = <Rows extends TextRows>(rows: Rows): FeatureTexts<TextTable<Rows>> => ({
  fr: tableOf(rows, 'fr'),
  ar: tableOf(rows, 'ar'),
  en: tableOf(rows, 'en'),
  es: tableOf(rows, 'es'),
});

function tableOf<Rows extends TextRows>(rows: Rows, locale: Locale): TextTable<Rows> {
  const texts = Object.entries(rows).map(([key, row]) => [
    key,
    isTranslated(row) ? filled(row[locale], locale) : tableOf(row, locale),
  ]);
  return Object.fromEntries(texts) as TextTable<Rows>;
}

const LINK = /(https?:\/\/\S+)/;

/** Sets the words apart that a text takes, once they stand in it: it may choose by others of them. */
const filled = (text: Text, locale: Locale): Text =>
  typeof text !== 'function'
    ? text
    : (...values: never[]) => {
        const line = text(...values);
        if (typeof line !== 'string') return line;
        const setWordsApart = (part: string) =>
          values.reduce<string>((filling, value: unknown) => {
            const words = typeof value === 'string' ? value : '';
            const apart = setApart(words, locale);
            return apart === words ? filling : filling.replaceAll(words, () => apart);
          }, part);
        // Where it is shared, a mark would count as a part of the link, which then opens nothing.
        const parts = line.split(LINK);
        return parts.map((part) => (LINK.test(part) ? part : setWordsApart(part))).join('');
      };

const isTranslated = (row: FeatureTexts<Text> | TextRows): row is FeatureTexts<Text> => 'fr' in row;
