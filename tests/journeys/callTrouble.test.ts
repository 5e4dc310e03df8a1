import { callingSides } from '@/tests/support/callingSides';
import { eventually } from '@/tests/support/eventually';
import { openAs } from '@/tests/support/openAs';
import { closeKavo } from '@/tests/support/openKavo';

afterAll(closeKavo);

it('tells the caller of a refusal, and both of a lost connection', async () => {
  const { client, pro, lastStatus } = await callingSides();
  await client.button('Appeler').click();
  await pro.button('Refuser').click();
  await client.text('Appel refusé').first().waitFor();
  expect(lastStatus()).toBe('declined');

  await client.button('Rappeler').click();
  await pro.button('Répondre').click();
  await client.text(/^Connecté/).waitFor();
  // Browsers hope for a quarter of a minute.
  await pro.loseConnection();
  await client.text(/^La connexion n’a pas pu/).waitFor();
  await pro.text('Appel terminé').first().waitFor();
  expect(lastStatus()).toBe('ended');
  expect([await client.openDevices(), await pro.openDevices()]).toEqual([0, 0]);
});

it('leaves no call ringing and no microphone open', async () => {
  const { hosted, client, pro, lastStatus, calls } = await callingSides();
  await client.refuseDevices();
  await client.button('Appeler').click();
  await client.text(/^Autorisez le micro/).waitFor();
  expect(calls).toEqual([]);

  // The service takes its time, and the caller does not.
  await client.page.reload();
  const start = hosted.procedures.start_call;
  let letStart = () => {};
  const isSlow = new Promise<void>((resolve) => (letStart = resolve));
  hosted.procedures.start_call = async (...given) => {
    await isSlow;
    return start?.(...given);
  };
  await client.button('Appeler').click();
  await eventually(async () => (await client.openDevices()) === 1);
  await client.button('Raccrocher').click();
  await client.text('Pas de réponse').first().waitFor();
  expect(await client.openDevices()).toBe(0);
  letStart();
  await eventually(async () => lastStatus() === 'missed');
  await pro.button('Répondre').waitFor({ state: 'hidden' });
});

it('rings on for whoever could not answer, and leaves a talk to the device that did', async () => {
  const { hosted, client, pro, lastStatus } = await callingSides();
  const tablet = await openAs('pro0', '/', hosted);
  // Calls take place on the web site there.
  await tablet.page.addInitScript(
    'delete window.RTCPeerConnection; navigator.mediaDevices.getUserMedia = () => Promise.reject();',
  );
  await tablet.page.reload();
  await tablet.tab('Compte').waitFor();

  await pro.refuseDevices();
  await client.button('Appeler').click();
  for (const side of [pro, tablet]) {
    await side.button('Répondre').click();
    await side.text(/^Autorisez le micro/).waitFor();
  }
  await pro.page.goBack();
  await pro.refuseDevices(false);
  await pro.button('Répondre').click();
  await client.text(/^Connecté/).waitFor();

  await tablet.page.goBack();
  await tablet.tab('Compte').waitFor();
  await tablet.button('Répondre').waitFor({ state: 'hidden' });
  await pro.button('Raccrocher').click();
  await client.text('Appel terminé').first().waitFor();
  expect(lastStatus()).toBe('ended');
});
