import { closeKavo, openKavo } from '@/tests/support/openKavo';

afterAll(closeKavo);

it('leads from a service to a professional’s page, and on to a booking', async () => {
  // A Monday, 10:00 in Marrakech.
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z', path: '/services' });
  await page.getByRole('button', { name: 'Coupe homme, 30 min' }).click();

  // The cheapest professional comes first, at the price that the page announces.
  await page.getByText('À partir de 45 DH, selon le professionnel').waitFor();
  const [cheapest] = await page.getByRole('radio').all();
  expect(await cheapest?.getAttribute('aria-label')).toMatch(/^Beauté Nomade, 45\sDH Hors frais/);
  await cheapest?.click();
  await page.getByRole('button', { name: 'À propos' }).click();

  await page.getByRole('heading', { name: 'Beauté Nomade' }).waitFor();
  await page.getByText('Prochain créneau').waitFor();
  const offer = page.getByRole('radio', {
    name: /^Coupe homme, 45\sDH, \+ déplacement dès 20\sDH$/,
  });
  await offer.click();
  await page.getByRole('button', { name: 'Choisir un créneau' }).last().click();

  await page.waitForURL(/\/booking\/new\?offerId=[\w-]+&serviceId=[\w-]+$/);
  expect(errors).toEqual([]);
});
