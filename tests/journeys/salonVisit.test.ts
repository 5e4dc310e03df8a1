import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { openAs } from '@/tests/support/openAs';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { addNewcomer } from '@/tests/support/standIn/applications';
import { arrivalsAt } from '@/tests/support/standIn/arrivals';
import { PASSWORD, standInBackend } from '@/tests/support/standInBackend';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

it('takes a guest from the salon’s door to the chair, the stamp and the reward', async () => {
  const hosted = standInBackend();
  const { store } = hosted;
  const arrivals = arrivalsAt(store, DEMO_IDS.salon);
  Object.assign(hosted.procedures, arrivals.procedures);
  store.salon.rewards.set(DEMO_IDS.salon, { enabled: true, target: 3, reward: 'Un brushing' });
  addNewcomer(store, 'Nadia', 'nadia@kavo.example');

  const client = await openKavo({ hosted, path: arrivals.path });
  const { button, radio, field, text, heading } = visibleIn(client.page);
  await field('Votre prénom').fill('Nadia');
  await button('Je suis arrivé').click();
  await text('Personne avant vous.').waitFor();
  const record = store.clients.find(({ name }) => name === 'Nadia')?.id ?? '';
  // She was there twice before.
  arrivals.stamp(record);
  arrivals.stamp(record);

  // The page is left and opened again; then she registers from there.
  await client.page.reload();
  await text('2 visite(s) sur 3').waitFor();
  await heading('Vous êtes en attente').waitFor();
  await button('Créer mon compte').click();
  await radio('Mon e-mail').click();
  await field('Prénom').fill('Nadia');
  await field('Nom').fill('El Idrissi');
  await field('Adresse e-mail').fill('nadia@kavo.example');
  await field('Mot de passe').fill(`${PASSWORD} 1`);
  await button('Créer un compte').last().click();
  await heading('Vous êtes en attente').waitFor();
  await text('2 visite(s) sur 3').waitFor();
  expect(await button('Je suis arrivé').count()).toBe(0);
  expect(arrivals.waiting()).toBe(1);

  const salon = await openAs('salon0', '/pro', hosted);
  await salon.button('Je le prends · Nadia').click();
  await client.page.clock.fastForward(20_000);
  await text('C’est votre tour.').waitFor();

  // Her file has opened.
  await salon.field('Prestation réalisée').fill('Coupe');
  await salon.button('Enregistrer').last().click();
  await salon.text(/Coupe/).first().waitFor();
  await client.page.reload();
  await text('Votre récompense est prête.').waitFor();
  // By then the saved form has made room for an empty one, which moves what she presses next.
  await salon.page.clock.fastForward(1000);
  await salon.button('Fidélité du salon').click();
  await salon.button('Enregistrer la remise de la récompense').click();
  await client.page.reload();
  await text('0 visite(s) sur 3').waitFor();
  expect([...client.errors, ...salon.errors]).toEqual([]);
});
