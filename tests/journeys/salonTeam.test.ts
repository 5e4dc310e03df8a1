import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { signInAs } from '@/tests/support/signInAs';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

it('takes somebody into a salon’s team, through a day there, out of it and back', async () => {
  // A Monday, 10:00 in Marrakech.
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z' });
  const { button, tab, field, text, heading, radio } = visibleIn(page);
  const answer = (name: string) =>
    page.getByRole('alertdialog').getByRole('button', { name }).click();

  const becomeOwner = async () => {
    if (!(await tab('Compte').count())) await page.goBack();
    await tab('Compte').click();
    await signInAs(page, 'salon0');
    await button('Passer à l’espace professionnel').click();
    await tab('Compte').click();
    await button(/^Équipe/).click();
    await heading('Équipe').waitFor();
  };
  const becomeMember = async () => {
    await tab('Compte').click();
    await button('Passer à l’espace client').click();
    await signInAs(page, 'salma');
    await button(/équipe/i).click();
    await field('Code du salon').waitFor();
  };
  const askToJoin = async (code: string) => {
    await field('Code du salon').fill(code);
    await button('Demander à rejoindre').click();
  };

  await tab('Compte').waitFor();
  await becomeOwner();
  await button('Créer une nouvelle invitation (7 jours)').click();
  const code = (await text(/^\w{4} \w{4} \w{4}$/).textContent()) ?? '';
  await becomeMember();
  await askToJoin(code);
  await text(/^Demande envoyée/).waitFor();
  expect(await button('Ouvrir mon agenda').count()).toBe(0);

  await becomeOwner();
  await button('Accepter').click();
  await button('Horaires, prestations et accès').click();
  await page.getByRole('switch', { name: /^Accès aux fiches/ }).click();
  await button('Enregistrer').click();
  await text('Enregistré.').waitFor();
  await tab('Agenda').click();
  await button('Ajouter 11:00').click();
  await radio('Salma').click();
  await field(/^Prénom du client/).fill('Nora');
  await button('Ajouter · 11:00').click();
  await button(/Nora/).waitFor();

  await becomeMember();
  await button('Ouvrir mon agenda').click();
  await text('Nora').waitFor();
  await field('Début (HH:MM)').fill('15:00');
  await text('L’heure de fin doit suivre l’heure de début').waitFor();
  await field('Fin (HH:MM)').fill('16:00');
  await button('Bloquer mon créneau').click();
  await text('Absence enregistrée').waitFor();
  await button(/^Nora · #/).click();
  await field('Prestation').fill('Coupe');
  await button('Enregistrer').click();
  await text('2026-05-04 · Coupe').waitFor();
  await button('Quitter ce salon').click();
  await answer('Quitter');
  await text(/^Vous avez encore des rendez-vous/).waitFor();

  // The day is over.
  await page.clock.fastForward('07:00:00');
  await button('Quitter ce salon').click();
  await answer('Quitter');
  await button('Ouvrir mon agenda').waitFor({ state: 'detached' });
  await askToJoin(code);
  await text(/^Ce salon vous a déjà accepté/).waitFor();

  await becomeOwner();
  await button('Remettre dans l’équipe').click();
  await button('Retirer l’accès').waitFor();
  await becomeMember();
  await button('Ouvrir mon agenda').waitFor();
  expect(errors).toEqual([]);
});
