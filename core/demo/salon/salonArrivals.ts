/*
 * Gives a salon its arrival link and answers the rest of the arrivals and cards API with fixed
 * results. The link's token is kept per account in the store once it has been renewed; until then
 * a constant one is used. Calls that list or claim something return empty results, while those
 * that need a real arrival, wallet or configuration reject with an error code the screens can
 * handle.
 */
import type { SalonArrivalsApi, SalonCardsApi } from '@/core/api/contract';
import type { ArrivalLink } from '@/core/api/records';
import { brand } from '@/core/domain/brand';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { iso } from '../store/rows';

const DEMO_TOKEN = 'a1b2c3d4e5f60718293a4b5c';
const TOKEN_DIGITS = 24;

/**
 * Each digit is a random integer from 0 to 15 written in base 16, so 11 becomes 'b', and the text
 * always has `TOKEN_DIGITS` characters.
 */
const newToken = (): string =>
  Array.from({ length: TOKEN_DIGITS }, () => Math.floor(Math.random() * 16).toString(16)).join('');

/** The link at a salon's door. Nobody can arrive in the demo, and no wallet takes its cards. */
export function demoSalonArrivals({ store, user }: DemoFrame): SalonArrivalsApi & SalonCardsApi {
  const arrivalLink = async (): Promise<ArrivalLink> => {
    const { id } = user();
    // An empty slug falls back as well as a missing one, since the test is for any falsy value.
    const slug = store.professional(id)?.public_slug || 'salon-demo';
    // The fallback is not stored, so its `renewed_at` is the time of each reading until the first
    // renewal.
    const link = store.salon.arrivalLinks.get(id) ?? { token: DEMO_TOKEN, renewed_at: iso() };
    return { ...link, url: `${brand.websiteUrl}/r/${slug}?arrivee=${link.token}` };
  };

  return {
    arrivalLink,
    renewArrivalLink: async () => {
      // The new token is stored before the link is read, so the returned address already contains
      // it and later calls repeat it.
      store.salon.arrivalLinks.set(user().id, { token: newToken(), renewed_at: iso() });
      return arrivalLink();
    },

    arrivals: async () => [],
    myArrival: async () => null,
    // Because the function is async, the failure reaches the caller as a rejected promise and not
    // as an immediate throw.
    arrivalInfo: async () => fail('ARRIVAL_LINK_INVALID'),
    arrive: async () => fail('ARRIVAL_LINK_INVALID'),
    arrivalStatus: async () => fail('NOT_FOUND'),
    cancelArrival: async () => fail('NOT_FOUND'),
    takeArrival: async () => fail('NOT_FOUND'),

    deviceCards: async () => [],
    claimCards: async () => ({ claimed: 0, merged: 0 }),
    claimCardCode: async () => ({ claimed: 0, merged: 0, salon_id: null }),
    loyaltyCardOpen: async () => fail('ARRIVAL_LINK_INVALID'),
    walletPass: async () => fail('WALLET_UNAVAILABLE'),
    walletQrInfo: async () => fail('WALLET_LINK_INVALID'),
    walletQrPass: async () => fail('WALLET_LINK_INVALID'),
    walletQrClaimCode: async () => fail('WALLET_LINK_INVALID'),
    walletLink: async () => fail('NOT_CONFIGURED'),
    renewWalletLink: async () => fail('NOT_CONFIGURED'),
    walletThemes: async () => fail('NOT_CONFIGURED'),
    setWalletTheme: async () => fail('NOT_CONFIGURED'),
  };
}
