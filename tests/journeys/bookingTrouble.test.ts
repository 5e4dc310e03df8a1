import { bothSides } from '@/tests/support/bothSides';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

/** On a Monday at 10:00 in Marrakech. */
async function open() {
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z' });
  const screen = visibleIn(page);
  const { button, text, heading } = screen;
  return {
    ...screen,
    ...bothSides(page),
    page,
    errors,
    link: (name: string) => page.getByRole('link', { name }).filter({ visible: true }),
    send: async () => {
      await button('Envoyer ma demande').click();
      await heading('Demande envoyée.').waitFor();
    },
    request: (service: string) => button(new RegExp(`^${service}.*11:30`)),
    total: (amount: RegExp) => text('Total à payer').locator('xpath=..').getByText(amount),
  };
}

it('sells a time once, and offers it no longer', async () => {
  const kavo = await open();
  const { button, radio, field, text, link, request } = kavo;
  // On a slow phone the browser takes its time to go back.
  await kavo.page.evaluate(() => {
    const go = history.go.bind(history);
    history.go = (steps) => void setTimeout(() => go(steps), 600);
  });
  for (const service of ['Débouchage', 'Réparation de fuite']) {
    await kavo.prepareRequest(service, '11:30');
    await kavo.send();
    await link('Retour à l’accueil').click();
  }

  await kavo.becomeProfessional();
  await button('Accepter').first().click();
  await text(/^Demande acceptée\./).waitFor();
  await button('Accepter').first().click();
  await text(/^Ce créneau est déjà occupé/).waitFor();
  await button('Fermer').click();
  await text(/^Demande acceptée\./).waitFor({ state: 'detached' });
  await button('Voir le détail').first().click();
  await button('Refuser').click();
  await field(/^Motif/).fill('Je suis déjà pris');
  await button('Confirmer le refus').click();
  await text('Demande refusée.').waitFor();
  await button('Retour').click();

  await kavo.becomeClient();
  await radio('Terminés et annulés').click();
  await request('Réparation de fuite').click();
  await text(/Je suis déjà pris/).waitFor();
  await text('Aucun montant à régler pour cette demande.').waitFor();
  await button('Réserver à nouveau').click();
  await radio('12:30').waitFor();
  expect(await radio('11:30').count()).toBe(0);
  expect(kavo.errors).toEqual([]);
});

it('lets a request that nobody answered expire for both', async () => {
  const kavo = await open();
  const { page, button, radio, text, request } = kavo;
  await kavo.prepareRequest('Débouchage', '11:30');
  await kavo.send();
  await kavo.link('Retour à l’accueil').click();
  await kavo.becomeProfessional();
  await button('Voir le détail').first().click();
  await button('Accepter').waitFor();

  await page.clock.fastForward('01:31:00');
  await text('Sans réponse (expiré)').waitFor();
  expect(await button('Accepter').count()).toBe(0);
  await button('Retour').click();

  await kavo.becomeClient();
  await radio('Terminés et annulés').click();
  await request('Débouchage').click();
  await text(/^La demande n’a pas reçu de réponse à temps/).waitFor();
  await text('Aucun montant à régler pour cette demande.').waitFor();
  expect(kavo.errors).toEqual([]);
});

it('keeps the client’s price when they refuse another', async () => {
  const kavo = await open();
  const { button, radio, text, request, total } = kavo;
  await kavo.prepareRequest('Débouchage', '11:30');
  await button('Proposer mon prix').click();
  await button(/^Baisser de 5\sDH$/).click();
  await total(/^195\sDH$/).waitFor();
  await kavo.send();
  await kavo.link('Retour à l’accueil').click();

  await kavo.becomeProfessional();
  await button('Voir le détail').first().click();
  await text(/195\sDH au lieu de 200\sDH/).waitFor();
  await button('Plus d’actions').click();
  await button('Proposer un autre prix').click();
  await button('Envoyer ma proposition').click();
  await text(/^Votre proposition\s: 200\sDH/).waitFor();
  await button('Retour').click();

  await kavo.becomeClient();
  await request('Débouchage').click();
  await text(/^Le professionnel propose 200\sDH au lieu de 195\sDH/).waitFor();
  await button('Garder mon prix').click();
  await text(/^Vous gardez votre prix\./).waitFor();
  await total(/^195\sDH$/).waitFor();
  await button('Retour').click();

  await kavo.becomeProfessional();
  await button('Accepter').first().click();
  await text(/^Demande acceptée\./).waitFor();
  await radio('À venir').click();
  const job = kavo.page.locator('[id^="rdv-"]').filter({ hasText: '11:30' });
  await job.getByText('Le client vous paie, en espèces').waitFor();
  expect(await job.getByText(/^195\sDH$/).count()).toBeGreaterThan(1);
  expect(kavo.errors).toEqual([]);
});

it('goes back one step at a time, and keeps what was chosen', async () => {
  const { page, button, heading, prepareRequest, errors } = await open();
  await prepareRequest('Débouchage', '11:30');
  await button('Modifier le lieu').click();
  await button(/^Choisir la visite technique/).click();
  await heading('Visite technique').first().waitFor();
  await page.goBack();
  await button('Continuer').click();
  await heading('Vérifier ma demande').waitFor();
  await page.goBack();
  await button('Continuer').waitFor();
  await page.goBack();
  await button('Choisir un créneau').first().waitFor();
  expect(errors).toEqual([]);
});
