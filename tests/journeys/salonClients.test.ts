import { demoAccountId } from '@/core/demo/seed/demoAccounts';
import { openAs } from '@/tests/support/openAs';
import { closeKavo } from '@/tests/support/openKavo';
import { salonBookOf } from '@/tests/support/standIn/salonBook';
import { standInBackend } from '@/tests/support/standInBackend';

afterAll(closeKavo);

it('lets a salon tidy its book of 2,000 clients, reward them and write to them once', async () => {
  const hosted = standInBackend();
  const book = salonBookOf(hosted.store);
  Object.assign(hosted.procedures, book.procedures);
  const salonId = demoAccountId('salon0@kavo.example');
  for (let index = 0; index < 2000; index++) {
    hosted.store.clientForName(salonId, `Cliente${index} ${'ABCDE'[index % 5]}.`);
  }
  hosted.store.clientForName(salonId, 'Cliente7 Bennis');

  const { page, errors, tab, button, radio, field, text } = await openAs('salon0', '/pro', hosted);
  await tab('Compte').click();
  await button('Clients').click();
  await text(/^Fiches peut-être en double/).waitFor();
  // Few of the cards are in the page.
  expect(await page.getByText(/^Fiche n°/).count()).toBeLessThan(60);
  const merge = button('Fusionner dans Cliente7 C.');
  expect(await merge.isEnabled()).toBe(false);
  await button('Oui, c’est le même client').click();
  await merge.click();
  await text('Fiches fusionnées.').waitFor();
  await text(/^Fiches peut-être en double/).waitFor({ state: 'detached' });
  const search = page.getByLabel('Rechercher');
  await search.fill('cliente 1999');
  await text('Aucun client ne correspond à cette recherche.').waitFor();
  await search.fill('CLIENTE1999');
  await button('Cliente1999 E.').waitFor();
  await button('Retour').click();

  await button('Ma carte fidélité').click();
  await field('Récompense proposée').fill('Un soin offert');
  await page.getByRole('switch', { name: /^Fidélité du salon/ }).click();
  await text('Fidélité enregistrée.').waitFor();
  await button(/^Offre à tous/).click();
  await field('Votre offre').fill('−10 % cette semaine');
  await button('Envoyer à tous mes clients').click();
  await text(/^Envoyer cette offre à 12 client/).waitFor();
  await button('Envoyer à tous mes clients').last().click();
  await text(/^Prochain envoi possible le/).waitFor();
  expect(book.offers).toEqual(['−10 % cette semaine']);

  await button('Design de la carte').click();
  await radio('Noir et or').click();
  await button('Enregistrer').click();
  await text('Design enregistré.').waitFor();
  expect(errors).toEqual([]);
});
