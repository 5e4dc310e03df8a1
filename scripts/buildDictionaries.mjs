/**
 * Writes the dictionary of each language, core/i18n/dictionaries/*.json, from the texts in
 * core/i18n/texts, which hold the four languages side by side. So people write and check a text in
 * one place, and the app loads only the languages it shows.
 *
 * Run `npm run texts` after changing a text, and commit what it writes. With `--check` it writes
 * nothing and fails when the dictionaries are out of date.
 */
import fs from 'node:fs';
import path from 'node:path';
import vm from 'node:vm';

import ts from 'typescript';

const LANGUAGES = ['fr', 'ar', 'en', 'es'];

/** The order of the dictionaries. Each has its file, with one export of the same name. */
// prettier-ignore
const NAMESPACES = [
  'common', 'demo', 'space', 'menu', 'inbox', 'onboarding', 'extra', 'visit', 'auth', 'tabs',
  'home', 'category', 'services', 'card', 'service', 'pro', 'waitlist', 'reschedule',
  'proMoney', 'proEmpty', 'reviewReply', 'booking', 'call', 'safety', 'profileMenu', 'chat',
  'notifications', 'profile', 'discovery', 'salon', 'address', 'help', 'favorites', 'settings',
  'privacy', 'state', 'validation', 'errors', 'urgent', 'priceOffer', 'v4', 'places', 'grid',
  'place', 'trip', 'gallery', 'tripPro', 'arrival', 'phoneVerify',
];

const i18n = path.join(import.meta.dirname, '..', 'core', 'i18n');

/** The files import nothing but `defineTexts`, which only serves the type checker. */
function readNamespace(name) {
  const source = fs.readFileSync(path.join(i18n, 'texts', `${name}.ts`), 'utf8');
  const { outputText } = ts.transpileModule(source, {
    compilerOptions: { module: ts.ModuleKind.CommonJS, target: ts.ScriptTarget.ES2022 },
  });
  const exports = {};
  vm.runInNewContext(outputText, {
    exports,
    require: () => ({ defineTexts: (tree) => tree }),
  });
  if (!exports[name]) throw new Error(`core/i18n/texts/${name}.ts must export \`${name}\``);
  return exports[name];
}

function readTexts() {
  const files = fs
    .readdirSync(path.join(i18n, 'texts'))
    .map((file) => path.basename(file, '.ts'))
    .filter((name) => name !== 'defineTexts');
  const unknown = files.filter((name) => !NAMESPACES.includes(name));
  if (unknown.length) {
    throw new Error(`Add to NAMESPACES in buildDictionaries.mjs: ${unknown.join(', ')}`);
  }
  return Object.fromEntries(
    NAMESPACES.filter((name) => files.includes(name)).map((name) => [name, readNamespace(name)]),
  );
}

const inLanguage = (tree, language) =>
  typeof tree.fr === 'string'
    ? tree[language]
    : Object.fromEntries(
        Object.entries(tree).map(([name, node]) => [name, inLanguage(node, language)]),
      );

const texts = readTexts();
const outdated = LANGUAGES.filter((language) => {
  const file = path.join(i18n, 'dictionaries', `${language}.json`);
  const content = `${JSON.stringify(inLanguage(texts, language), null, 2)}\n`;
  if (fs.existsSync(file) && fs.readFileSync(file, 'utf8') === content) return false;
  if (!process.argv.includes('--check')) fs.writeFileSync(file, content);
  return true;
});

if (process.argv.includes('--check') && outdated.length) {
  console.error(`Out of date: ${outdated.join(', ')}. Run \`npm run texts\` and commit.`);
  process.exitCode = 1;
}
