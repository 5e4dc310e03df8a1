import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { signInAs } from '@/tests/support/signInAs';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

it('keeps names and reminders, reads notifications, and says why an account must stay', async () => {
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z', path: '/compte' });
  const { button, field, text, radio } = visibleIn(page);
  const settle = () => page.clock.runFor(1000);
  await signInAs(page, 'salma');

  await page.getByText('Salma').filter({ visible: true }).first().click();
  await field('Prénom').fill('S');
  await button('Enregistrer').click();
  await text('Au moins 2 caractères').waitFor();
  await field('Prénom').fill('  Selma ');
  await settle();
  await button('Enregistrer').click();
  await text('Modifications enregistrées.').waitFor();
  await page.goBack();
  await text(/^Selma/)
    .first()
    .waitFor();

  await button('Notifications et rappels').click();
  await text('3 h avant').waitFor();
  await button('Ajouter un rappel').click();
  await settle();
  await field('Combien de temps avant ?').fill('1,5');
  await radio('Heures').click();
  await settle();
  await button('Ajouter').click();
  await text('1 h 30 min avant').waitFor();
  await settle();
  await button('Supprimer ce rappel : 3 h avant').click();
  await text('3 h avant').waitFor({ state: 'hidden' });
  await text(/^Suppression impossible pour l’instant/).waitFor();
  await page.goBack();

  await button('Notifications').click();
  await button('Tout marquer comme lu').click();
  await button('Tout marquer comme lu').waitFor({ state: 'hidden' });
  await page.goBack();

  await button('Confidentialité').click();
  await text('Vos droits').waitFor();
  expect(errors).toEqual([]);
});
