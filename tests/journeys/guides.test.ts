import type { HelpId } from '@/core/help/helpArticle';
import { frenchHelp } from '@/core/help/texts/fr';
import { closeKavo, openKavo } from '@/tests/support/openKavo';
import { signInAs } from '@/tests/support/signInAs';

afterAll(closeKavo);

const labelsIn = (step: string) =>
  [...step.matchAll(/«\u00A0(.+?)\u00A0»/g)].map(([, label = '']) => label);

/** A step of a guide, and of the one that goes on from there. */
type Way = readonly [HelpId, ...number[]];

const clientWays: Way[] = [
  ['modifier-heure', 0],
  ['probleme', 1],
  ['remboursement', 2],
  ['retard', 0],
  ['retard', 2],
  ['avis-rendez-vous', 0],
  ['rappels', 0, 1],
];
const proWays: Way[] = [
  ['messagerie-pro', 0],
  ['equipe', 0],
  ['revenus', 2],
  ['avis-pro', 0, 1],
  ['lien-pro', 0, 1],
];

it('leads readers of the guides where they say', async () => {
  const { page, errors } = await openKavo({ now: '2026-05-04T09:00:00Z' });
  /** What bears the label, with a count or a value after it, on the screen in front. */
  const labelled = (label: string) => {
    const name = new RegExp(`^[^\\p{L}]*${label.replace(/[()?]/g, '\\$&')}(?!\\p{L})`, 'u');
    const [first, ...others] = (['tab', 'button', 'radio', 'heading'] as const).map((role) =>
      page.getByRole(role, { name }),
    );
    return others
      .reduce((all, other) => all.or(other), first!)
      .filter({ visible: true })
      .last();
  };
  const follow = async ([id, ...steps]: Way) => {
    const labels = steps.flatMap((step) => labelsIn(frenchHelp[id].steps[step]!));
    for (const label of labels) {
      // Guides name no appointment: any that is confirmed will do.
      if (label === 'Plus d’actions') {
        await labelled('Rendez-vous').click();
        await page.getByRole('button', { name: /^Débouchage.*Confirmé/ }).click();
      }
      if (label !== labels.at(-1)) await labelled(label).click();
    }
    await labelled(labels.at(-1)!).waitFor();
  };

  for (const way of clientWays) {
    await page.goto(new URL('/', page.url()).href);
    await follow(way);
  }
  await page.goto(new URL('/compte', page.url()).href);
  await signInAs(page, 'salon0');
  await labelled('Passer à l’espace professionnel').click();
  for (const way of proWays) await follow(way);
  expect(errors).toEqual([]);
});
