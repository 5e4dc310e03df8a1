import { openKavo, type KavoOptions } from './openKavo';
import { PASSWORD } from './standInBackend';
import { visibleIn } from './visibleIn';

/** Opens a page of its own for one of the stand-in's people ("pro0", "salma"), at the path. */
export async function openAs(who: string, path: string, hosted: KavoOptions['hosted']) {
  const { page, errors } = await openKavo({ hosted, path: '/sign-in' });
  const fields = page.getByRole('textbox').filter({ visible: true });
  await fields.first().fill(`${who}@kavo.example`);
  await fields.last().fill(PASSWORD);
  const seen = visibleIn(page);
  await seen.button('Se connecter').last().click();
  await page.waitForURL((url) => !url.pathname.includes('sign-in'));
  await page.goto(new URL(path, page.url()).href);
  return { page, errors, ...seen };
}
