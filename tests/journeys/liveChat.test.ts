import type { Page } from 'playwright-core';

import { addMessage } from '@/core/demo/rules/addMessage';
import { MINUTE_MS } from '@/core/domain/instants';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { PASSWORD, standInBackend } from '@/tests/support/standInBackend';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

/** The plumber's appointment with the demo's client, after two thousand messages and more. */
function longChat() {
  const hosted = standInBackend();
  const { store } = hosted;
  const booking = store.bookings.find(
    (row) => row.service_name === 'Débouchage' && row.status === 'accepted',
  );
  if (!booking) throw new Error('The demo has an appointment with the plumber');
  for (let number = 1; number <= 2000; number += 1) {
    const isPhoto = number % 20 === 0;
    addMessage(store, booking, number % 3 ? 'customer' : 'professional', {
      created_at: new Date(Date.now() - (2001 - number) * MINUTE_MS).toISOString(),
      body: isPhoto ? 'Photo' : `Message ${number}`,
      ...(isPhoto && { kind: 'photo', photo_path: `${booking.id}/${number}/exemple.svg` }),
    });
  }
  return { hosted, id: booking.id };
}

type Hosted = ReturnType<typeof standInBackend>;

async function signIn(page: Page, who: string) {
  const fields = page.getByRole('textbox').filter({ visible: true });
  await fields.first().fill(`${who}@kavo.example`);
  await fields.last().fill(PASSWORD);
  await visibleIn(page).button('Se connecter').last().click();
  await page.waitForURL((url) => !url.pathname.includes('sign-in'));
}

async function openChat(hosted: Hosted, who: string, path: string) {
  const { page } = await openKavo({ hosted, path: '/sign-in' });
  const seen = visibleIn(page);
  const open = () => page.goto(new URL(path, page.url()).href);
  const write = async (body: string) => {
    await seen.field(/^Écrire à/).fill(body);
    await seen.button('Envoyer').click();
  };
  await signIn(page, who);
  await open();
  return { page, open, write, ...seen };
}

it('shows two people each other, and keeps what the network lost', async () => {
  const { hosted, id } = longChat();
  const client = await openChat(hosted, 'salma', `/booking/messages/${id}`);
  await client.text('Message 1999').waitFor();
  expect(await client.page.getByText(/^Message \d/).count()).toBeLessThan(60);

  const plumber = await openChat(hosted, 'pro0', `/pro-espace/chat/${id}`);
  await plumber.text('En ligne').waitFor();
  await client.text('En ligne').waitFor();
  // A few points above the end still is the end.
  await client.text('Message 1999').hover();
  await client.page.mouse.wheel(0, -15);
  await plumber.field(/^Écrire à/).fill('J’arrive');
  await client.text('en train d’écrire…').waitFor();
  await plumber.button('Envoyer').click();
  await client.text('J’arrive').waitFor();
  await plumber.text(/Vu$/).waitFor();

  // Under another screen the client sees nothing, and the plumber is not told otherwise.
  await client.button(/, Profil$/).click();
  await client.text('Votre réservation').waitFor();
  await plumber.write('Je suis en bas');
  await plumber.text(/Envoyé$/).waitFor();
  await client.page.clock.runFor(12_000);
  await plumber.page.clock.runFor(6000);
  await plumber.text(/Envoyé$/).waitFor();
  await client.page.goBack();
  await plumber.text(/Vu$/).waitFor();

  // Nor is a message seen that came while older ones were being read.
  await client.text('Je suis en bas').hover();
  await client.page.mouse.wheel(0, -900);
  await plumber.write('Prenez votre temps');
  await client.button('1 nouveau message').waitFor();
  await plumber.page.clock.runFor(6000);
  await plumber.text(/Envoyé$/).waitFor();
  await client.button('1 nouveau message').click();
  await plumber.text(/Vu$/).waitFor();

  hosted.state.isReachable = false;
  await client.write('Troisième étage');
  await client.text('Non envoyé').waitFor();
  hosted.state.isReachable = true;
  await client.page.goto(new URL('/compte', client.page.url()).href);
  await client.button('Se déconnecter').click();
  await client.button('Se déconnecter').last().click();
  await client.button('Se connecter').first().click();
  await signIn(client.page, 'salma');
  await client.open();
  await client.text('Non envoyé').waitFor();
  await client.button('Renvoyer : Troisième étage').click();
  await plumber.text('Troisième étage').waitFor();
  await client.text('Non envoyé').waitFor({ state: 'detached' });
  expect(hosted.store.messages.filter(({ body }) => body === 'Troisième étage')).toHaveLength(1);
});
