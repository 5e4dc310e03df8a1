import type { Page } from 'playwright-core';

import { eventually } from '@/tests/support/eventually';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { signInAs } from '@/tests/support/signInAs';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

const photo = {
  name: 'fuite.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

async function sendPhoto(page: Page) {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    visibleIn(page).button('Photo ou vidéo').click(),
  ]);
  await chooser.setFiles(photo);
}

/** The demo's backend never fails by itself: the next message finds it without an id to give. */
const failOnce = (page: Page) =>
  page.evaluate(() => {
    const real = crypto.randomUUID.bind(crypto);
    let calls = 0;
    crypto.randomUUID = () => {
      calls += 1;
      if (calls === 2) throw new Error('No answer');
      return real();
    };
  });

it('carries what a client and a plumber write, and loses nothing that fails', async () => {
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z' });
  const { button, tab, field, text } = visibleIn(page);
  const write = async (body: string) => {
    await field(/^Écrire à/).fill(body);
    await button('Envoyer').click();
  };

  await tab(/Messages/).click();
  await button(/^Dépannage des Remparts/).click();
  await write('Le code est 4512. Sinon appelez le 06 12 34 56 78');
  await text('Le code est 4512. Sinon appelez le •••').waitFor();
  await sendPhoto(page);
  const photos = button('Photo. Agrandir la photo');
  // After the two of the demo.
  await photos.nth(2).waitFor();

  await failOnce(page);
  await write('La fuite a repris');
  await text('Non envoyé').waitFor();
  await write('Vous êtes loin ?');
  await text(/Envoyé$/).waitFor();
  await text('Non envoyé').waitFor();
  await button('Renvoyer : La fuite a repris').click();
  await text('Non envoyé').waitFor({ state: 'detached' });
  expect(await text('La fuite a repris').count()).toBe(1);
  await page.goBack();

  await tab('Compte').click();
  await signInAs(page, 'pro0');
  await button('Passer à l’espace professionnel').click();
  await button(/^Messages/).click();
  await button(/Salma.*Débouchage.*La fuite a repris/).click();
  await text('Vous êtes loin ?').waitFor();
  await photos.last().click();
  await button('Fermer la photo').last().click();
  await page.setViewportSize({ width: 667, height: 375 });
  await eventually(async () => {
    const place = await field(/^Écrire à/).boundingBox();
    return place !== null && place.y + place.height < 375;
  });
  await write('J’arrive dans 10 min');
  await text(/Envoyé$/).waitFor();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goBack();
  await tab('Compte').click();
  await button('Passer à l’espace client').click();

  await signInAs(page, 'salma');
  await tab(/Messages/).click();
  await button(/^Dépannage des Remparts.*J’arrive dans 10 min/).click();
  await text(/Vu$/).waitFor();
  expect(errors).toEqual([]);
});

it('turns back to its first message by the wheel of a mouse beside it', async () => {
  const { page } = await openKavo({ path: '/messages', viewport: { width: 1366, height: 500 } });
  await visibleIn(page)
    .button(/^Dépannage des Remparts/)
    .click();
  const first = page.getByText(/^Bonjour, l’eau coule/);
  await first.waitFor();
  await page.mouse.move(100, 300);
  for (let turn = 0; turn < 8; turn += 1) {
    await page.mouse.wheel(0, -150);
    // Else the browser makes one of them.
    await page.waitForTimeout(100);
  }
  await eventually(async () => ((await first.boundingBox())?.y ?? 0) > 100);
});
