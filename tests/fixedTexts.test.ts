import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';

import ts from 'typescript';

// So that Jest runs this test for whoever changes a dictionary.
import '@/core/i18n/allDictionaries';

import fixedTexts from './fixedTexts.json';

const printOf = (text: string) => createHash('sha256').update(text).digest('base64url').slice(0, 4);

/** The texts in a source file; what code puts into one counts as "{}". */
function textsIn(file: string): string[] {
  const texts: string[] = [];
  const visit = (node: ts.Node) => {
    if (ts.isStringLiteralLike(node)) texts.push(node.text);
    if (ts.isTemplateExpression(node)) {
      texts.push(
        node.head.text + node.templateSpans.map(({ literal }) => `{}${literal.text}`).join(''),
      );
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest));
  return texts;
}

// The glossary says which words are fixed, and what to do when one has to change after all.
it.each(Object.entries(fixedTexts))('%s keeps its fixed words', (file, prints) => {
  const present = new Set(textsIn(file).map(printOf));
  expect(prints.split(' ').filter((print) => !present.has(print))).toEqual([]);
});
