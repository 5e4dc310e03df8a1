import { bothSides } from '@/tests/support/bothSides';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { visibleIn } from '@/tests/support/visibleIn';

afterAll(closeKavo);

it('gives clients the times that a busy professional has left', async () => {
  // A Monday, 10:00 in Marrakech.
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z' });
  const { button, tab, radio, field, text } = visibleIn(page);
  const { becomeProfessional, becomeClient, seeTimes } = bothSides(page);
  const entry = (times: string) => button(new RegExp(`^${times} `));
  const close = () => button('Annuler').last().click();
  const later = (minutes: number) => page.clock.fastForward(minutes * 60_000);

  /** Which of these the client can choose, and back to the tabs. */
  const freeOn = async (day: RegExp, ...times: string[]) => {
    await tab('Accueil').click();
    await seeTimes('Débouchage');
    await radio(day).click();
    await radio(/^\d\d:\d\d$/)
      .first()
      .waitFor();
    const closedPart = page.getByRole('button', {
      name: /^(Matin|Après-midi|Soir)/,
      expanded: false,
    });
    while (await closedPart.count()) await closedPart.first().click();
    const free = await Promise.all(times.map((time) => radio(time).count()));
    for (let screen = 0; screen < 3; screen += 1) await page.goBack();
    return times.filter((_, index) => free[index]);
  };
  const today = /^lundi 4 mai/i;
  const friday = /^vendredi 8 mai/i;

  await tab('Accueil').waitFor();
  expect(await freeOn(today, '11:00', '12:00', '15:00')).toEqual(['11:00', '12:00', '15:00']);

  await becomeProfessional();
  await tab('Agenda').click();
  // The afternoon is taken.
  await button('Ajouter au planning').click();
  await radio(/^Créneau bloqué/).click();
  await radio('14:00').click();
  await radio('4 h').click();
  await button('Ajouter · 14:00').click();
  await entry('14:00–18:00').waitFor();
  // Two people are at the door.
  for (const [time, name] of [
    ['11:00', 'Nadia'],
    ['12:00', 'Karim'],
  ]) {
    await button(`Ajouter ${time}`).click();
    await field('Prix prévu (DH, facultatif)').fill('150');
    await field(/^Prénom du client/).fill(name ?? '');
    await button(`Ajouter · ${time}`).click();
    await button(new RegExp(`${name}$`)).waitFor();
  }

  await later(65);
  await entry('11:00–12:00').click();
  await button('Encaisser').click();
  await text(/^✓ Encaissé · 150\sDH · Espèces$/).waitFor();
  expect(await button('Absente').count()).toBe(0);
  await close();

  await later(60);
  await entry('12:00–13:00').click();
  // Escape puts the question away, not the sheet below it.
  await button('Retirer').click();
  await page.getByRole('alertdialog').waitFor();
  await page.keyboard.press('Escape');
  await button('Absente').click();
  await text('Absence notée.').waitFor();
  await close();

  await tab(friday).click();
  await entry('15:00–16:00').click();
  await button('Proposer un autre créneau').click();
  await radio('17:00').click();
  await button('Proposer ce créneau').click();
  await text(/^Créneau proposé\s: le client est prévenu/).waitFor();
  await close();

  await becomeClient();
  await button(/^Débouchage.*15:00/).click();
  await button('Accepter ce créneau').click();
  await text(/^C’est noté\s: votre rendez-vous est confirmé/).waitFor();
  await page.goBack();
  // It is noon; what the professional planned is gone, and what they gave back is there.
  expect(await freeOn(today, '13:00', '13:30', '15:00', '18:00')).toEqual(['13:00', '18:00']);
  expect(await freeOn(friday, '15:00', '17:00')).toEqual(['15:00']);

  await becomeProfessional();
  await tab('Agenda').click();
  await entry('14:00–18:00').click();
  await button('Retirer').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Retirer' }).click();
  await entry('14:00–18:00').waitFor({ state: 'detached' });
  await becomeClient();
  expect(await freeOn(today, '15:00')).toEqual(['15:00']);
  expect(errors).toEqual([]);
});
