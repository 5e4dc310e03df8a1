import { eventually } from '@/tests/support/eventually';
import { closeKavo, openKavo } from '@/tests/support/openKavo';

afterAll(closeKavo);

const now = '2026-05-04T09:00:00Z';

it('finds a professional by a word', async () => {
  const { page, errors } = await openKavo({ now });
  const search = page.getByRole('textbox', { name: 'Rechercher' });
  await search.click();
  const close = page.getByRole('button', { name: 'Fermer' });
  await close.waitFor();
  await page.keyboard.press('Escape');
  await close.waitFor({ state: 'detached' });
  await search.pressSequentially('fuite', { delay: 40 });
  await page.getByRole('button', { name: /^Réparation de fuite/ }).waitFor();

  await page.getByRole('button', { name: /^Dépannage des Remparts/ }).click();
  await page.waitForURL(/\/professional\/[\w-]+\?mode=home&categoryId=[\w-]+$/);
  await page.getByRole('heading', { name: 'Dépannage des Remparts' }).waitFor();

  // The page comes back as it was left.
  await page.goBack();
  expect(await search.inputValue()).toBe('fuite');
  expect(errors).toEqual([]);
});

it('leads through a category to a salon', async () => {
  const { page, errors } = await openKavo({ now });
  await page.getByRole('button', { name: 'Barber et coiffure hommes', exact: true }).click();
  await page.getByRole('radio', { name: 'Prix le plus bas' }).click();
  const place = page.getByRole('button', { name: /^Lieu : / });
  await place.click();
  await place.click();
  await page.getByRole('radio', { name: 'Prix le plus bas', checked: true }).waitFor();
  await place.click();
  await page.getByRole('button', { name: /^Barbier de la Place/ }).click();
  await page.waitForURL(/\/professional\/[\w-]+\?mode=salon&categoryId=[\w-]+$/);
  expect(errors).toEqual([]);
});

it('shows the nearest salon once its place is chosen on the map', async () => {
  const { page, errors } = await openKavo({ now });
  await page.getByRole('radio', { name: 'En établissement' }).click();
  await page.getByRole('button', { name: 'Choisir sur la carte' }).click();
  const choose = page.getByRole('button', { name: 'Classer depuis ce lieu' });
  await choose.click();
  await choose.waitFor({ state: 'detached' });
  const nearest = page.getByRole('button', { name: /^Barbier de la Place/ });
  // The map stood above it, and has gone.
  await eventually(async () => ((await nearest.boundingBox())?.y ?? 0) > 0);
  expect(errors).toEqual([]);
});
