import type { Page } from 'playwright-core';

/**
 * Continues a journey as another of the demo's people, on the same data: "pro0" to "pro6", "salon0"
 * to "salon2", "brouillon" (an application not yet sent), or anything else for the client. Starts
 * from the client's account tab, and ends there.
 */
export async function signInAs(page: Page, who: string) {
  const button = (name: string) => page.getByRole('button', { name }).filter({ visible: true });
  await button('Se déconnecter').click();
  await button('Se déconnecter').last().click();
  await button('Se connecter').first().click();
  await page.waitForURL('**/sign-in');
  const fields = page.getByRole('textbox').filter({ visible: true });
  await fields.first().fill(`${who}@kavo.example`);
  await fields.last().fill('un mot de passe');
  await button('Se connecter').last().click();
  await page.waitForURL('**/compte');
}
