import { DEMO_IDS } from './seed/demoAccounts';
import { DemoApi } from './DemoApi';
import { DemoStore } from './DemoStore';

/** A Monday, 10:30 in Marrakech. */
export const NOW = new Date('2026-05-04T09:30:00Z');

/** A new demo. Both sides of a booking can be played: `as` signs another account in. */
export function openDemo(userId: string = DEMO_IDS.customer) {
  const store = new DemoStore();
  let signedIn = userId;
  return {
    store,
    api: new DemoApi(store, () => signedIn),
    as: (id: string) => {
      signedIn = id;
    },
    /** What the professional offers, in the catalogue's order. */
    offersOf: (professionalId: string) =>
      store.proServices.filter((row) => row.professional_id === professionalId),
    homeId: store.addresses[0]?.id ?? '',
  };
}
