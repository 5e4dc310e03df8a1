import type { BackendApi, SalonApi } from '@/core/api/contract';
import type { SalonVisit, SalonVisitInput } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { isLost } from '@/core/domain/errors';
import { toMs } from '@/core/domain/instants';

import { added, harmless, made, refusedAs, unsure } from './attempts';
import type { Repeats } from './Repeats';

export function salonRepeats({ salon }: BackendApi): Repeats<SalonApi> {
  /** Empty for those who have none to read. */
  const journal = () =>
    salon.actionLog().catch((failure: unknown) => {
      if (isLost(failure)) throw failure;
      return [];
    });

  return {
    workHere: harmless,
    invite: harmless,
    join: harmless,
    decide: harmless,
    leave: () => refusedAs('NOT_FOUND'),
    absence: (memberId, start, end) =>
      made(async () => {
        const salons = await salon.memberships();
        const place = salons.find((membership) => membership.member_id === memberId);
        const { appointments } = await salon.workspace(place?.salon_id ?? '');
        return appointments.find(
          (entry) =>
            entry.member_id === memberId &&
            toMs(entry.start) === toMs(start) &&
            toMs(entry.end) === toMs(end),
        );
      }),
    memberships: 'read',
    workspace: 'read',
    settings: harmless,
    memberCards: 'read',
    favorites: 'read',
    favorite: harmless,
    favoriteCards: 'read',
    toReassign: 'read',
    actionLog: 'read',

    clients: 'read',
    client: 'read',
    saveClient: harmless,
    // A visit can be corrected, but never removed.
    saveVisit: (input) =>
      input.id
        ? harmless()
        : added(
            async () => (await salon.client(input.client)).visits,
            (visit) => isVisit(visit, input),
          ),
    mergeClients: () => refusedAs('NOT_FOUND'),
    duplicates: 'read',
    consent: harmless,
    preferences: harmless,
    stats: 'read',
    uploadMedia: (clientId, _, asked) =>
      added(
        async () => (await salon.client(clientId)).media,
        ({ kind }) => kind === asked,
      ),
    mediaUrl: 'read',

    loyalty: harmless,
    redeem: async () => unsure(await added(journal, ({ action }) => action === 'reward_redeemed')),
    myCards: 'read',
    loyaltyNotifs: harmless,
    retention: 'read',
    loyaltyDashboard: 'read',
    absenceGet: 'read',
    absenceSet: harmless,
    offer: () => unsure(),
    offerAll: async () => {
      const { last_sent_at: before } = await salon.offerStatus();
      return {
        find: async () => {
          const { last_sent_at } = await salon.offerStatus();
          return last_sent_at === before ? null : { answer: undefined };
        },
      };
    },
    offerStatus: 'read',

    arrivalInfo: 'read',
    // A guest's own entry is known by a key that came with the lost answer.
    arrive: (slug, token) => made(async () => (await salon.arrivalInfo(slug, token)).arrival),
    arrivalStatus: 'read',
    cancelArrival: () => refusedAs('ARRIVAL_CLOSED'),
    myArrival: 'read',
    arrivals: 'read',
    // Whoever is taken leaves the line. Taken again, they would be said to be with somebody else.
    takeArrival: (id) => ({
      find: async (send) => {
        const isWaiting = (await salon.arrivals()).some((arrival) => arrival.id === id);
        return { answer: isWaiting ? await send() : undefined };
      },
    }),
    arrivalLink: 'read',
    renewArrivalLink: harmless,

    loyaltyCardOpen: harmless,
    deviceCards: 'read',
    claimCards: harmless,
    claimCardCode: harmless,
    walletPass: 'read',
    walletQrInfo: 'read',
    walletQrPass: 'read',
    walletQrClaimCode: harmless,
    walletLink: 'read',
    renewWalletLink: harmless,
    walletThemes: 'read',
    setWalletTheme: harmless,
  };
}

/** The server masks contacts in what it stores. */
const isVisit = (visit: SalonVisit, input: SalonVisitInput): boolean =>
  visit.visited_at === input.date &&
  visit.return_on === input.returnOn &&
  visit.prestation === input.service.trim() &&
  (['formula', 'products', 'note'] as const).every(
    (name) => maskContacts(visit[name]).trim() === maskContacts(input[name]).trim(),
  );
