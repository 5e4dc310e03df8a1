import type { Page } from 'playwright-core';

import { signInAs } from './signInAs';
import { visibleIn } from './visibleIn';

/** Plays the client and their plumber in turn, on the same bookings. */
export function bothSides(page: Page) {
  const { button, tab, radio, text } = visibleIn(page);
  /** From the client's home to the times at which the plumber is free today. */
  const seeTimes = async (service: string) => {
    await button('Plomberie').click();
    await button(/^Dépannage des Remparts/).click();
    await radio(new RegExp(`^${service}, 200\\sDH`)).click();
    await button('Choisir un créneau').last().click();
  };
  return {
    /** From the tabs to the plumber's requests. */
    becomeProfessional: async () => {
      await tab('Compte').click();
      await signInAs(page, 'pro0');
      await button('Passer à l’espace professionnel').click();
      await tab(/Demandes/).click();
    },
    /** From the professionals' space to the client's bookings. */
    becomeClient: async () => {
      await tab('Compte').click();
      await button('Passer à l’espace client').click();
      await signInAs(page, 'salma');
      await tab('Rendez-vous').click();
    },
    seeTimes,
    /** From the client's home to the last step before sending, for a time of today. */
    prepareRequest: async (service: string, time: string) => {
      await seeTimes(service);
      await radio(time).click();
      await button('Continuer').click();
      await text('Tout est bon ?').waitFor();
    },
  };
}
