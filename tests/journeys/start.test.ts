import { closeKavo, openKavo } from '@/tests/support/openKavo';

afterAll(closeKavo);

it('opens in French, shows its name and has no error in the console', async () => {
  const { page, errors } = await openKavo();
  await page.getByText('Kavo').first().waitFor();
  expect(await page.evaluate(() => document.documentElement.lang)).toBe('fr');
  expect(errors).toEqual([]);
});
