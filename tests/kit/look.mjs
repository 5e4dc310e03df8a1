// Draws every piece of the UI kit in a real browser and keeps the pictures:
// `node tests/kit/look.mjs folder`
import { existsSync, mkdirSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

import { chromium } from 'playwright-core';

import { findBrowser } from '../../scripts/findBrowser.mjs';
import { runExpo } from '../../scripts/runExpo.mjs';

const kit = dirname(fileURLToPath(import.meta.url));
const folder = resolve(process.argv[2] ?? 'build/kit');
const site = join(folder, 'site');
mkdirSync(folder, { recursive: true });

await runExpo(['export', '--platform', 'web', '--output-dir', site], { cwd: kit });

const looks = [
  { name: 'fr-phone-light', locale: 'fr', width: 390, colorScheme: 'light' },
  { name: 'fr-tablet-dark', locale: 'fr', width: 820, colorScheme: 'dark' },
  { name: 'ar-phone-dark', locale: 'ar', width: 390, colorScheme: 'dark' },
  { name: 'ar-tablet-light', locale: 'ar', width: 820, colorScheme: 'light' },
  { name: 'fr-large-text', locale: 'fr', width: 390, colorScheme: 'light', textScale: 1.5 },
];

const browser = await chromium.launch(await findBrowser());
for (const { name, locale, width, colorScheme, textScale } of looks) {
  const page = await browser.newPage({ viewport: { width, height: 844 }, colorScheme });
  page.on('console', (message) => {
    if (message.type() !== 'log') console.log(name, message.text());
  });
  page.on('pageerror', (error) => console.log(name, String(error)));
  await page.route('**/*', (route) => {
    const file = join(site, decodeURIComponent(new URL(route.request().url()).pathname));
    return route.fulfill({
      path: /\.\w+$/.test(file) && existsSync(file) ? file : join(site, 'index.html'),
    });
  });
  await page.addInitScript((saved) => localStorage.setItem('app.locale', saved), locale);
  await page.goto('http://kit.test/');
  await page.getByRole('slider').waitFor();
  if (textScale) await page.evaluate(enlargeText, textScale);

  // As high as its content, so that one picture holds it all.
  const height = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('div')].map((element) => element.scrollHeight)),
  );
  await page.setViewportSize({ width, height: height + 500 });
  await page.screenshot({ path: join(folder, `${name}.png`) });

  await page.setViewportSize({ width, height: 844 });
  await page
    .getByRole('button', { name: /^(Supprimer|حذف)$/ })
    .first()
    .click();
  await page.getByRole('alertdialog').waitFor();
  await page.screenshot({ path: join(folder, `${name}-dialog.png`) });
  await page.keyboard.press('Escape');
  await page.getByText('cancelled').waitFor();
  const focused = await page.evaluate(() => document.activeElement?.getAttribute('aria-label'));
  if (!/^(Supprimer|حذف)$/.test(focused ?? '')) throw new Error(`The focus went to ${focused}`);
  await page.close();
}
await browser.close();

/** What a phone does to text when its user asks for larger letters. */
function enlargeText(scale) {
  const texts = [...document.querySelectorAll('[dir=auto], input, textarea')].filter(
    (element) => !element.closest('[aria-hidden=true]'),
  );
  const sizes = texts.map((element) => {
    const { fontSize, lineHeight } = getComputedStyle(element);
    return [parseFloat(fontSize), parseFloat(lineHeight)];
  });
  texts.forEach((element, index) => {
    const [fontSize, lineHeight] = sizes[index];
    element.style.fontSize = `${fontSize * scale}px`;
    if (lineHeight) element.style.lineHeight = `${lineHeight * scale}px`;
  });
}
